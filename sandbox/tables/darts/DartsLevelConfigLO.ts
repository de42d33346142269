import { rows } from '#tables/core/TableWriter';
import { DartsLevelConfigLO } from '#tables/darts/DartsLevelConfigLO';
import { MAX_LEVEL, SKILL_STEPS, skillTagOf, WEAPONS } from './weapons';

export default rows(
  DartsLevelConfigLO,
  WEAPONS.flatMap(({ id, quality }) =>
    Array.from({ length: MAX_LEVEL }, (_, index) => {
      const level = index + 1;
      const strength = quality * (level + 1);
      return {
        id: id * 1000 + level,
        baseId: id,
        level,
        costNum: level < MAX_LEVEL ? 2 + 2 * level : 0,
        fixedValue: [
          { type: 'ATTACK', value: Math.ceil(strength / 2) },
          { type: 'HP', value: 5 * strength },
          { type: 'DEFEND', value: Math.ceil(strength / 4) },
        ],
        skillTargetLevel: { [skillTagOf(id)]: SKILL_STEPS.filter((step) => step <= level).length },
        skillConditionRate: (100 + level) / 100,
      };
    }),
  ),
);
