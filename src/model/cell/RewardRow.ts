import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { prefabOf } from '#ui/layout/bind';
import { UIUtil } from '#ui/UIUtil';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import type { RewardRecord } from '../reward/RewardRecord';
import { RewardCell } from './RewardCell';

export const CELL_SIZE = 110;

/** A row of cells for rewards or costs. When the row is full, it takes more lines or makes the cells smaller. */
@component('RewardRow')
export class RewardRow extends CBaseView {
  hasNames = false;
  /** Distance between two cells of full size. */
  gap = 0;
  private readonly cells: RewardCell[] = [];

  /** Parsers or records. Without any the row is empty. */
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
    // Updated now, as views that fit themselves around the row read its height next.
    layout.updateLayout();
  }

  private scaleToFit(count: number): number {
    const needed = count * (CELL_SIZE + this.gap) - this.gap;
    return needed > this.w ? this.w / needed : 1;
  }
}

/** All names have the same colour, as a list of many colours is hard to read. */
function showPlainName(cell: RewardCell): void {
  cell.showName(true);
  cell.nameTF.fontSize = 24;
  cell.nameTF.fontColor = '#415F7B';
  cell.nameTF.w = 132;
  cell.namePlateImg.visible = false;
}
