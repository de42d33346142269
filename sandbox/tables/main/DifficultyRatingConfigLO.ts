import { openingConditionOf } from '#sandbox/functions/allFunctions';
import { rows } from '#tables/core/TableWriter';
import { DifficultyRatingConfigLO } from '#tables/main/DifficultyRatingConfigLO';

export default rows(DifficultyRatingConfigLO, [
  { id: 'TOWER', openConditionId: openingConditionOf('TOWER'), increaseAttrs: ['HP', 'ATTACK'] },
  { id: 'ENDLESS', openConditionId: openingConditionOf('ENDLESS'), increaseAttrs: ['HP', 'ATTACK'] },
  { id: 'DARK_SINGLE', openConditionId: 'LEVEL_40', increaseAttrs: ['HP', 'ATTACK'] },
]);
