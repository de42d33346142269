import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import type { RewardSOs } from '#model/reward/RewardSOs';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { column, label, view } from '#ui/layout/pieces';
import type { Stage } from '../stages';
import { GroupFightingStageItem } from './GroupFightingStageItem';

const GroupFightingStageRewardItemH = bind(
  CBaseView,
  {
    stageItem: view(() => GroupFightingStageItem, { scale: 0.5 }),
    textBox: column(
      { gap: 4, align: 'start' },
      { nameTF: label('', { w: 376, align: 'left' }), rewardStrip: view(() => RewardStrip, { w: 376 }) },
    ),
  },
  { flow: 'row', frame: 'card', gap: 16, w: 560, h: 160 },
);

export interface StageReward {
  stage: Stage;
  rewards: RewardSOs | undefined;
}

/** What a stage earns. */
@component('GroupFightingStageRewardItem')
export class GroupFightingStageRewardItem extends GroupFightingStageRewardItemH {
  setData({ stage, rewards }: StageReward): void {
    this.stageItem.setData(stage, false);
    this.nameTF.text = stage.name;
    this.rewardStrip.array = rewards?.list;
  }
}
