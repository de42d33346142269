import { values } from '#tables/core/TableWriter';
import { AnsweringValueConfigLO } from '#tables/quiz/AnsweringValueConfigLO';

export default values(AnsweringValueConfigLO, { CONDITION_ID: 'LEVEL_18', ANSWERING_TIME_LIMIT: 10 });
