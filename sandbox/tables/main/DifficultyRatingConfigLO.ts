import { rows } from '#tables/core/TableWriter';
import { DifficultyRatingConfigLO } from '#tables/main/DifficultyRatingConfigLO';

export default rows(DifficultyRatingConfigLO, [
  { id: 'DARK_SINGLE', openConditionId: 'LEVEL_40', increaseAttrs: ['HP', 'ATTACK'] },
]);
