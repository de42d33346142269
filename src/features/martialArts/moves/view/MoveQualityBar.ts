import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsZhaoShiQualityConfigLO } from '#tables/martialArts/MartialArtsZhaoShiQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat } from '#ui/layout/pieces';
import { MartialArtsTypeBtn } from '../../view/MartialArtsTypeBtn';
import type { MoveQualityRow } from '../moveRows';

const SIZE = { w: 560, h: 72 };

const MoveQualityBarH = bind(
  CBaseView,
  { tabBox: repeat(() => MartialArtsTypeBtn, { flow: 'row', ...SIZE, gap: 24 }) },
  SIZE,
);

/** Filters a list of moves by quality. A second tap on a quality shows all again. */
@component('MoveQualityBar')
export class MoveQualityBar extends MoveQualityBarH {
  private selected: MoveQualityRow | undefined;
  private onChange: (() => void) | undefined;

  /** Begins with all, and doesn't call `onChange` for that. */
  setData(onChange: () => void): void {
    this.onChange = onChange;
    this.selected = undefined;
    this.draw();
  }

  passes({ quality }: { quality: number }): boolean {
    return !this.selected || this.selected.id === quality;
  }

  private toggle(quality: MoveQualityRow): void {
    this.selected = quality === this.selected ? undefined : quality;
    this.draw();
    this.onChange?.();
  }

  private draw(): void {
    const qualities = MartialArtsZhaoShiQualityConfigLO.getAll();
    this.tabBox.show(qualities, (tab) =>
      tab.showZhaoshi((quality: MoveQualityRow) => this.toggle(quality), this.selected),
    );
  }
}
