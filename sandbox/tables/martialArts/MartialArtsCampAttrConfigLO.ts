import { rows } from '#tables/core/TableWriter';
import { MartialArtsCampAttrConfigLO } from '#tables/martialArts/MartialArtsCampAttrConfigLO';

export default rows(
  MartialArtsCampAttrConfigLO,
  [1, 2].flatMap((baseId) =>
    [1, 2, 3].map((level) => ({
      id: baseId * 10 + level,
      baseId,
      level,
      costItems: `2_1102_${10 * level}`,
      activeMaCost: [{ self: true, star: 5, count: 1 }],
      fixedValues: [{ type: baseId === 1 ? 'ATTACK' : 'HP', value: (baseId === 1 ? 100 : 900) * level }],
    })),
  ),
);
