import { rows } from '#tables/core/TableWriter';
import { MartialArtsCampLevelConfigLO } from '#tables/martialArts/MartialArtsCampLevelConfigLO';

export default rows(
  MartialArtsCampLevelConfigLO,
  [1, 2].flatMap((baseId) =>
    [1, 2, 3].map((level) => ({
      id: baseId * 10 + level,
      baseId,
      level,
      costItems: `2_1103_${5 * level}`,
      skillTag2Lv: { [baseId]: level },
      fixedValues: [{ type: 'ATTACK', value: 200 * level }],
      fixedValuesRate1: [{ type: 'DAMAGE_BOOST', value: 0.02 * level }],
    })),
  ),
);
