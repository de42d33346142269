import { rows } from '#tables/core/TableWriter';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';

export default rows(
  SuperPetConfigLO,
  [
    ['赤狐', 3, '灵动狡黠，善觅宝物。'],
    ['云鹤', 4, '羽若流云，声闻九天。'],
    ['墨竹熊', 5, '看似慵懒，一掌可裂山石。'],
  ].map(([name, quality, petDesc], index) => ({
    id: index + 1,
    name: `${name}`,
    quality: Number(quality),
    petDesc: `${petDesc}`,
    initIntelligence: 1,
    skillId: 1,
    petImg: `pet_card_${index + 1}`,
    petBaseImg: `pet_${index + 1}`,
    petModelId: 301 + index,
    modelScale: 1,
    initValueLimit: [100, 100, 100],
  })),
);
