import { rows } from '#tables/core/TableWriter';
import { MartialArtsCampLevelConfigLO } from '#tables/martialArts/MartialArtsCampLevelConfigLO';
import { CAMP_LEVELS, CAMPS } from './looks';

export default rows(
  MartialArtsCampLevelConfigLO,
  CAMPS.flatMap(({ id, stem }) =>
    CAMP_LEVELS.map((level) => ({
      id: id * 10 + level,
      baseId: id,
      level,
      costItems: `2_1923_${30 * level}`,
      skillTag2Lv: { [`CAMP_${stem}`]: level },
      fixedValues: [
        { type: 'ATTACK', value: 80 * level },
        { type: 'HP', value: 900 * level },
      ],
      isCampIcon: true,
      isSpine: true,
      isNameSpine: level >= 2,
      isBanner: level >= 3,
      isBannerSpine: level >= 4,
    })),
  ),
);
