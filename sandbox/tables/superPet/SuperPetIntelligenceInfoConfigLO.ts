import { rows } from '#tables/core/TableWriter';
import { SuperPetIntelligenceInfoConfigLO } from '#tables/superPet/SuperPetIntelligenceInfoConfigLO';
import { STAGES } from './beasts';

export default rows(
  SuperPetIntelligenceInfoConfigLO,
  STAGES.map((name, index) => ({
    id: index + 1,
    inheritRate: (6 + index) / 10,
    inheriteTips: `消耗${name}灵宠，可继承其${60 + index * 10}%的经验`,
    intelligenceName: name,
    intelligenceDiImg: `img_cw_zizhi0${index + 1}`,
    intelligenceStrokeColor: '#2b2622',
  })),
);
