import { openingConditionOf } from '#sandbox/functions/allFunctions';
import { values } from '#tables/core/TableWriter';
import { AnsweringValueConfigLO } from '#tables/quiz/AnsweringValueConfigLO';

export default values(AnsweringValueConfigLO, {
  CONDITION_ID: openingConditionOf('ANSWERING'),
  ANSWERING_TIME_LIMIT: 10,
});
