import { rows } from '#tables/core/TableWriter';
import { EquipmentQualityConfigLO } from '#tables/gear/EquipmentQualityConfigLO';
import { GEAR_QUALITIES } from '../item/qualities';

export default rows(
  EquipmentQualityConfigLO,
  GEAR_QUALITIES.map(({ id, name }) => ({
    id,
    name,
    qualityAnim: id < 4 ? '' : `item_quality_${id}`,
    detailIcon: `img_pz_${id}`,
    bgIcon: `img_common_modelBg_pz${id}`,
    dkColor: `img_common_pzk0${id}`,
    randomAttrRates: [0.8, 1.2],
    decomposeReward: `2_1104_${id}`,
  })),
);
