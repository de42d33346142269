import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { row, template } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { ALL } from '../model/MartialArtsType';
import { MartialArtsTypeBtn } from './MartialArtsTypeBtn';

const SIZE = { w: 560, h: 72 };

const MartialArtsTypeBarH = bind(
  CBaseView,
  { tabBox: row({ ...SIZE, gap: 8 }), tabPrefab: template(() => MartialArtsTypeBtn) },
  SIZE,
);

/** Filters a list of martial arts by type. A second tap on a type shows all again. */
@component('MartialArtsTypeBar')
export class MartialArtsTypeBar extends MartialArtsTypeBarH {
  /** A type, `SPECIAL` or `ALL`. */
  selected = ALL;
  private types: readonly string[] = [];
  private onChange: (() => void) | undefined;
  private readonly buttons: MartialArtsTypeBtn[] = [];

  /** Begins with all, and doesn't call `onChange` for that. */
  setData(types: readonly string[], onChange: () => void): void {
    this.types = types;
    this.onChange = onChange;
    this.selected = ALL;
    this.draw();
  }

  /** As a tap on that type does. */
  toggle(type: string): void {
    this.selected = type === this.selected ? ALL : type;
    this.draw();
    this.onChange?.();
  }

  /** The button whose tap leads to this filter; for `ALL` that is the selected one. */
  buttonOf(type: string): MartialArtsTypeBtn | undefined {
    return this.buttons[this.types.indexOf(type === ALL ? this.selected : type)];
  }

  private draw(): void {
    UIUtil.simpleReuse(
      this.tabBox,
      this.buttons,
      this.tabPrefab,
      this.types,
      MartialArtsTypeBtn,
      (button: MartialArtsTypeBtn) => button.show((type) => this.toggle(type), this.selected),
    );
  }
}
