import { rows } from '#tables/core/TableWriter';
import { MartialArtsMasteryConfigLO } from '#tables/martialArts/MartialArtsMasteryConfigLO';
import { MASTERIES } from './masteries';

const ATTRS = [
  { type: 'ATTACK', value: 10 },
  { type: 'HP', value: 120 },
  { type: 'DEFEND', value: 4 },
];

export default rows(
  MartialArtsMasteryConfigLO,
  Object.keys(MASTERIES).flatMap((type, typeIndex) =>
    Array.from({ length: 12 }, (_, index) => ({
      id: (typeIndex + 1) * 100 + index + 1,
      type,
      level: index + 1,
      needExp: 30 * (index + 1),
      attrs: ATTRS.slice(index % 3, (index % 3) + 1),
      skillTag2Lv: index % 5 === 4 ? { MASTERY: (index + 1) / 5 } : undefined,
    })),
  ),
);
