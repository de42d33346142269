import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';

export default rows(MartialArtsEquipConfigLO, [
  {
    id: 1,
    name: '残卷剑谱',
    icon: 'book_old',
    desc: '前半卷已被虫蛀。',
    quality: 1,
    type: 1,
    fixedValues: [{ type: 'ATTACK', value: 60 }],
    nextEquipId: 2,
  },
  {
    id: 2,
    name: '真本剑谱',
    icon: 'book_sword',
    desc: '一招一式皆有来历。',
    quality: 3,
    type: 1,
    suit: 1,
    fixedValues: [
      { type: 'ATTACK', value: 180 },
      { type: 'CRITICAL', value: 0.04 },
    ],
  },
  {
    id: 3,
    name: '暖玉佩',
    icon: 'gem-pendant',
    desc: '触手生温，凝神静气。',
    quality: 2,
    type: 2,
    fixedValues: [{ type: 'HP', value: 900 }],
  },
]);
