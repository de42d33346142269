import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsZhaoShiQualityConfigLO } from '#tables/martialArts/MartialArtsZhaoShiQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { row, template } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { MartialArtsTypeBtn } from '../../view/MartialArtsTypeBtn';
import type { MoveQualityRow } from '../moveRows';

const SIZE = { w: 560, h: 72 };

const MoveQualityBarH = bind(
  CBaseView,
  { tabBox: row({ ...SIZE, gap: 24 }), typeItem: template(() => MartialArtsTypeBtn) },
  SIZE,
);

/** Filters a list of moves by quality. A second tap on a quality shows all again. */
@component('MoveQualityBar')
export class MoveQualityBar extends MoveQualityBarH {
  private selected: MoveQualityRow | undefined;
  private onChange: (() => void) | undefined;
  private readonly buttons: MartialArtsTypeBtn[] = [];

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
    UIUtil.simpleReuse(this.tabBox, this.buttons, this.typeItem, qualities, (tab: MartialArtsTypeBtn) =>
      tab.showZhaoshi((quality: MoveQualityRow) => this.toggle(quality), this.selected),
    );
  }
}
