import { EquipDetailState } from '#features/equip/EquipDetailState';
import { EquipRewardParser } from '#features/equip/EquipRewardParser';
import { EquipCompareWin } from '#features/equip/view/EquipCompareWin';
import { RewardSO } from '#model/reward/RewardSO';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  const { parser } = new RewardSO('5_1_1');
  if (parser instanceof EquipRewardParser) EquipCompareWin.openUI(parser, EquipDetailState.LOOKING);
};
