import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { prefabOf } from '#ui/layout/bind';
import { UIUtil } from '#ui/UIUtil';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import type { RewardRecord } from '../reward/RewardRecord';
import { RewardCell } from './RewardCell';

export const CELL_SIZE = 110;

/** What a view gives or asks for, as a row of cells; in more lines, or smaller, when the row is full. */
@component('RewardRow')
export class RewardRow extends CBaseView {
  hasNames = false;
  /** Between two cells of full size. */
  gap = 0;
  private readonly cells: RewardCell[] = [];

  /** Parsers or records; nothing shows an empty row. */
  set array(rewards: readonly (BaseRewardParser | RewardRecord)[] | null | undefined) {
    const layout = this.getComponent(Layout);
    const scale = layout?.type === 'horizontal' ? this.scaleToFit(rewards?.length ?? 0) : 1;
    UIUtil.simpleReuse(this, this.cells, prefabOf(RewardCell), rewards ?? [], (cell: RewardCell) => {
      cell.setData(cell.dataSource);
      cell.scaleXY(scale, scale);
      if (this.hasNames) showPlainName(cell);
    });
    if (!layout) return;
    layout.spacingX = scale * this.gap;
    // Whoever fits itself around the row needs its height now.
    layout.updateLayout();
  }

  private scaleToFit(count: number): number {
    const needed = count * (CELL_SIZE + this.gap) - this.gap;
    return needed > this.w ? this.w / needed : 1;
  }
}

/** In one colour for all: a list of many colours can't be read. */
function showPlainName(cell: RewardCell): void {
  cell.showName(true);
  cell.nameTF.fontSize = 24;
  cell.nameTF.fontColor = '#415F7B';
  cell.nameTF.w = 132;
  cell.namePlateImg.visible = false;
}
