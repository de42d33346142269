import { rows } from '#tables/core/TableWriter';
import { MartialArtsZhaoShiLvConfigLO } from '#tables/martialArts/MartialArtsZhaoShiLvConfigLO';
import { MOVE_QUALITIES } from './moves';

export default rows(
  MartialArtsZhaoShiLvConfigLO,
  MOVE_QUALITIES.flatMap((quality) =>
    Array.from({ length: 10 * (quality - 1) }, (_, index) => ({
      id: quality * 100 + index + 1,
      quality,
      level: index + 1,
      attrs: [
        { type: 'HP', value: 6 * quality * (index + 1) },
        { type: 'ATTACK', value: index + 1 },
      ],
      costItems: `2_1921_${quality * (index + 2)},0_0_${200 * (index + 1)}`,
    })),
  ),
);
