import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipTypeConfigLO } from '#tables/martialArts/MartialArtsEquipTypeConfigLO';

export default rows(
  MartialArtsEquipTypeConfigLO,
  ['剑谱', '玉佩', '香囊', '酒壶'].map((name, index) => ({
    id: index + 1,
    name,
    icon: ['book', 'gem-pendant', 'hand-bag', 'wine'][index],
  })),
);
