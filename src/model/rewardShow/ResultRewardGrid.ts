// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, prefabOf } from '#ui/layout/bind';
import { UIUtil } from '#ui/UIUtil';
import { RewardCell } from '../cell/RewardCell';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import type { RewardRecord } from '../reward/RewardRecord';
import { CELL_GAP, CELL_SIZE, CELLS_PER_ROW, type RewardedResult, rowsHeight, rowWidth } from './rewardRows';

/** The rewards of a battle, all of them visible at once. */
@component('ResultRewardGrid')
export class ResultRewardGrid extends bind(CBaseView, {}, { w: rowWidth(CELLS_PER_ROW), h: CELL_SIZE }) {
  private readonly cells: RewardCell[] = [];

  onSetResult(result: RewardedResult<BaseRewardParser | RewardRecord>): void {
    const rewards = result.getRewardList();
    if (!rewards) return;
    const { length } = rewards;
    this.size(rowWidth(length), rowsHeight(length));
    const left = (CELL_SIZE - this.w) / 2;
    const top = (this.h - CELL_SIZE) / 2;
    const step = CELL_SIZE + CELL_GAP;
    UIUtil.simpleReuse(this, this.cells, prefabOf(RewardCell), rewards, RewardCell, (cell: RewardCell, index) => {
      cell.pos(left + (index % CELLS_PER_ROW) * step, top - Math.floor(index / CELLS_PER_ROW) * step);
      cell.setData(cell.dataSource);
    });
  }
}
