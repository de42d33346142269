import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipQualityConfigLO } from '#tables/martialArts/MartialArtsEquipQualityConfigLO';
import { GEAR_QUALITIES } from '../item/qualities';

export default rows(
  MartialArtsEquipQualityConfigLO,
  GEAR_QUALITIES.map(({ id, name }) => ({
    id,
    colorName: name,
    kIcon: `img_common_pzk0${id}`,
    detailIcon: `img_pz_${id}`,
    costItemList: `2_1104_${5 * id}`,
  })),
);
