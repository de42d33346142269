// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { arrangeView, bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { RewardCell } from '../cell/RewardCell';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import type { RewardRecord } from '../reward/RewardRecord';
import { CELL_GAP, CELL_SIZE, type RewardedResult, rowWidth } from './rewardRows';

const ResultRewardListH = bind(
  CBaseView,
  { rewardList: list(() => RewardCell, { horizontal: true, gap: CELL_GAP, h: CELL_SIZE }) },
  { w: rowWidth(5), h: CELL_SIZE },
);

/** The rewards of a battle in one line, which scrolls if there are more than five. */
@component('ResultRewardList')
export class ResultRewardList extends ResultRewardListH {
  onSetResult(result: RewardedResult<BaseRewardParser | RewardRecord>): void {
    const rewards = result.getRewardList() ?? [];
    this.w = rowWidth(rewards.length);
    arrangeView(this.node);
    this.rewardList.array = rewards;
  }
}
