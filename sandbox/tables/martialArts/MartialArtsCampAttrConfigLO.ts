import { rows } from '#tables/core/TableWriter';
import { MartialArtsCampAttrConfigLO } from '#tables/martialArts/MartialArtsCampAttrConfigLO';
import { CAMP_ATTRIBUTES, CAMP_LEVELS } from './looks';

/** The last attribute also costs cards: any two, and at every second level one of the kind itself. */
const cardCosts = (level: number) => [level % 2 === 0 ? { self: true, star: 5, count: 1 } : { star: 4, count: 2 }];

export default rows(
  MartialArtsCampAttrConfigLO,
  CAMP_ATTRIBUTES.flatMap(({ id, type, value }) =>
    CAMP_LEVELS.map((level) => ({
      id: id * 10 + level,
      baseId: id,
      level,
      costItems: `2_1923_${10 * level}`,
      activeMaCost: id === CAMP_ATTRIBUTES.length ? cardCosts(level) : undefined,
      fixedValues: [{ type, value: value * level }],
    })),
  ),
);
