import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat } from '#ui/layout/pieces';
import { ALL } from '../model/MartialArtsType';
import { MartialArtsTypeBtn } from './MartialArtsTypeBtn';

const SIZE = { w: 560, h: 72 };

const MartialArtsTypeBarH = bind(
  CBaseView,
  { tabBox: repeat(() => MartialArtsTypeBtn, { flow: 'row', ...SIZE, gap: 8 }) },
  SIZE,
);

/** Filters a list of martial arts by type. A second tap on a type shows all again. */
@component('MartialArtsTypeBar')
export class MartialArtsTypeBar extends MartialArtsTypeBarH {
  /** A type, `SPECIAL` or `ALL`. */
  selected = ALL;
  private types: readonly string[] = [];
  private onChange: (() => void) | undefined;

  /** Begins with all, and doesn't call `onChange` for that. */
  setData(types: readonly string[], onChange: () => void): void {
    this.types = types;
    this.onChange = onChange;
    this.selected = ALL;
    this.draw();
  }

  /** Does what a tap on that type does. */
  toggle(type: string): void {
    this.selected = type === this.selected ? ALL : type;
    this.draw();
    this.onChange?.();
  }

  /** The button whose tap leads to this filter; for `ALL` that is the selected one. */
  buttonOf(type: string): MartialArtsTypeBtn | undefined {
    return this.tabBox.items[this.types.indexOf(type === ALL ? this.selected : type)];
  }

  private draw(): void {
    this.tabBox.show(this.types, (button) => button.show((type) => this.toggle(type), this.selected));
  }
}
