import { Float, Int, Lang, list, Rewards, Text, table } from '../core/table';

/** Looks of artifact souls by quality. */
export const EquipmentQualityConfigLO = table('EquipmentQualityConfigLO', {
  id: Int,
  name: Lang,
  color: Text,
  strokeColor: Text,
  qualityAnim: Text,
  detailIcon: Text,
  bgIcon: Text,
  dkColor: Text,
  randomAttrRates: list(Float),
  decomposeReward: Rewards,
});
