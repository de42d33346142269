import { dict, Float, Int, Lang, Text, table } from '../core/table';

/** Qualities of gear. */
export const EquipQualityConfigLO = table('EquipQualityConfigLO', {
  id: Int,
  name: Lang,
  color: Text,
  strokeColor: Text,
  /** Ratios by attribute. */
  baseAttrRatio: dict(Float),
  qualityAnim: Text,
  detailIcon: Text,
  bgIcon: Text,
  mainLineIcon: Text,
});
