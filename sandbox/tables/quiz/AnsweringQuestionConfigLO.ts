import { rows } from '#tables/core/TableWriter';
import { AnsweringQuestionConfigLO } from '#tables/quiz/AnsweringQuestionConfigLO';
import { QUESTIONS } from './questions';

export default rows(
  AnsweringQuestionConfigLO,
  QUESTIONS.map(({ subject, ...question }, index) => ({
    ...question,
    score: 8 + (index % 5),
    preRewards: `0_1_10,0_0_5000,2_${index % 2 ? 1102 : 1101}_2`,
  })),
);
