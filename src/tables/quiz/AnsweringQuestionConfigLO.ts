import { Int, Lang, list, Rewards, Text, table } from '../core/table';

export const AnsweringQuestionConfigLO = table('AnsweringQuestionConfigLO', {
  id: Int,
  question: Lang,
  /** Each option is its letter, a point and its text. */
  options: list(Lang),
  /** The right letter. It only marks the option afterwards: the server judges. */
  answer: Text,
  preRewards: Rewards,
  score: Int,
});
