import { rows } from '#tables/core/TableWriter';
import { EquipmentQualityConfigLO } from '#tables/gear/EquipmentQualityConfigLO';
import { GEAR_QUALITIES } from '../item/qualities';
import { SOUL_DEW, SOUL_SAND } from './souls';

export default rows(
  EquipmentQualityConfigLO,
  GEAR_QUALITIES.map((quality) => {
    const { id } = quality;
    return {
      ...quality,
      qualityAnim: id < 4 ? '' : `item_quality_${id}`,
      detailIcon: `img_common_modelBg_dk${id}`,
      bgIcon: `img_common_modelBg_pz${id}`,
      dkColor: `img_common_pzk0${id}`,
      randomAttrRates: [0.25 * id, 0.5 * id],
      decomposeReward: `2_${SOUL_SAND}_${10 * id * id}${id < 3 ? '' : `,2_${SOUL_DEW}_${2 * (id - 2)}`}`,
    };
  }),
);
