// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { GroupFightingModule } from '../GroupFightingModule';
import { GroupFightingStageRewardItem } from './GroupFightingStageRewardItem';

const GroupFirstStageRewWinH = bind(CBaseWin, {
  titleTF: title('首达奖励'),
  rankRewardList: list(() => GroupFightingStageRewardItem, { h: 800, gap: 8 }),
});

/** What every stage earns a player who reaches it for the first time, the highest first. */
@component('GroupFirstStageRewWin')
export class GroupFirstStageRewWin extends GroupFirstStageRewWinH {
  override onShow(): void {
    const { rows } = GroupFightingModule.ins.stageRewards;
    this.rankRewardList.array = [...rows].reverse().map((stage) => ({ stage, rewards: stage.rewardList }));
    this.rankRewardList.scrollToTop();
  }
}
