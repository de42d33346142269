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
  private readonly cells: RewardCell[] = [];

  /** Parsers or records; nothing shows an empty row. */
  set array(rewards: readonly (BaseRewardParser | RewardRecord)[] | null | undefined) {
    const layout = this.getComponent(Layout);
    const scale = layout?.type === 'horizontal' ? this.scaleToFit(rewards?.length ?? 0, layout.spacingX) : 1;
    UIUtil.simpleReuse(this, this.cells, prefabOf(RewardCell), rewards ?? [], (cell: RewardCell) => {
      cell.setData(cell.dataSource);
      cell.scaleXY(scale, scale);
      if (this.hasNames) showPlainName(cell);
    });
    // Whoever fits itself around the row needs its height now.
    layout?.updateLayout();
  }

  private scaleToFit(count: number, gap: number): number {
    const room = (this.w + gap) / count - gap;
    return Math.min(1, room / CELL_SIZE);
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
