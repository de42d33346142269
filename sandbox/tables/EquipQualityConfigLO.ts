import { rows } from '#tables/core/TableWriter';
import { EquipQualityConfigLO } from '#tables/EquipQualityConfigLO';
import { QUALITY_NAMES } from './equipSlots';

const COLORS = ['#6d6257', '#3f7d68', '#3d6a94', '#75518f', '#a8621c', '#b23a2e'];
const OUTLINES = ['#e0d6c6', '#a9dcb8', '#a8d0f2', '#d9b6f0', '#f8cd8a', '#f9a898'];

export default rows(
  EquipQualityConfigLO,
  QUALITY_NAMES.map((name, index) => ({
    id: index + 1,
    name,
    color: COLORS[index],
    strokeColor: OUTLINES[index],
    baseAttrRatio: { ATTACK: 1 + 0.2 * index, HP: 1 + 0.2 * index, DEFEND: 1 + 0.2 * index },
    qualityAnim: index < 3 ? '' : `fx_common_pzk0${index + 2}`,
    detailIcon: `img_pz_${index + 1}`,
    bgIcon: `img_common_modelBg_pz${index + 1}`,
    mainLineIcon: `img_common_pzk0${index + 1}`,
  })),
);
