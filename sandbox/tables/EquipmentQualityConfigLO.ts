import { rows } from '#tables/core/TableWriter';
import { EquipmentQualityConfigLO } from '#tables/EquipmentQualityConfigLO';
import { QUALITY_NAMES } from './equipSlots';

export default rows(
  EquipmentQualityConfigLO,
  QUALITY_NAMES.map((name, index) => ({
    id: index + 1,
    name,
    qualityAnim: index < 3 ? '' : `item_quality_${index + 1}`,
    detailIcon: `img_pz_${index + 1}`,
    bgIcon: `img_common_modelBg_pz${index + 1}`,
    dkColor: `img_common_pzk0${index + 1}`,
    randomAttrRates: [0.8, 1.2],
    decomposeReward: `2_1104_${index + 1}`,
  })),
);
