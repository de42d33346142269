import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipQualityConfigLO } from '#tables/MartialArtsEquipQualityConfigLO';
import { QUALITY_NAMES } from './equipSlots';

export default rows(
  MartialArtsEquipQualityConfigLO,
  QUALITY_NAMES.map((colorName, index) => ({
    id: index + 1,
    colorName,
    kIcon: `img_common_pzk0${index + 1}`,
    detailIcon: `img_pz_${index + 1}`,
    costItemList: `2_1104_${5 * (index + 1)}`,
  })),
);
