import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { tipsTitle } from '#ui/tips/pieces';
import { rewardRow } from '../../cell/pieces';
import type { RewardSOs } from '../../reward/RewardSOs';

const GroupFightingFirstStageRewTipsH = bind(
  CBaseView,
  { firstStageTF: tipsTitle(), rewardPanel: rewardRow({ w: 488, fill: false }) },
  { frame: 'tips', w: 536 },
);

interface Stage {
  readonly name: string;
  readonly rewardList?: RewardSOs;
}

/** What the first to reach a stage of the group fights gets. */
@component('GroupFightingFirstStageRewTips')
export class GroupFightingFirstStageRewTips extends GroupFightingFirstStageRewTipsH {
  override autodestroy = false;

  setData({ name, rewardList }: Stage): void {
    this.firstStageTF.text = name;
    this.rewardPanel.array = rewardList?.parserList;
    fitView(this.node);
  }
}
