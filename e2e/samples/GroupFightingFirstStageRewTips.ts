import { GroupFightingFirstStageRewTips } from '#features/groupFighting/view/GroupFightingFirstStageRewTips';
import { RewardSOs } from '#model/reward/RewardSOs';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  const rewardList = new RewardSOs('0_1_500,2_1003_2,2_1001_10');
  await TipsMgr.show(root, GroupFightingFirstStageRewTips, { name: '首达白银', rewardList });
};
