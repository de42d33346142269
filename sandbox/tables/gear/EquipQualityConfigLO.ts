import { rows } from '#tables/core/TableWriter';
import { EquipQualityConfigLO } from '#tables/gear/EquipQualityConfigLO';
import { GEAR_QUALITIES } from '../item/qualities';

export default rows(
  EquipQualityConfigLO,
  GEAR_QUALITIES.map(({ id, name, color, strokeColor }) => ({
    id,
    name,
    color,
    strokeColor,
    baseAttrRatio: Object.fromEntries(['ATTACK', 'HP', 'DEFEND', 'SPEED'].map((type) => [type, 0.8 + 0.2 * id])),
    qualityAnim: id < 4 ? '' : `fx_common_pzk0${id + 1}`,
    detailIcon: `img_common_modelBg_dk${id}`,
    bgIcon: `img_common_modelBg_pz${id}`,
    mainLineIcon: `img_common_pzk0${id}`,
  })),
);
