import { rows } from '#tables/core/TableWriter';
import { SuperPetQualityConfigLO } from '#tables/superPet/SuperPetQualityConfigLO';
import { QUALITIES } from '../item/qualities';

export default rows(
  SuperPetQualityConfigLO,
  QUALITIES.slice(2, 6).map(({ id, name, color }) => ({
    id,
    qualityName: name,
    levelLimit: id * 20,
    skillLevelLimit: id,
    quailtyImg: `seal_${name}`,
    handBookDiImg: `img_cw_biaoti_0${id}`,
    handbookColor: color,
    handbookStrokeColor: color,
  })),
);
