import { constants, Int, Text } from '../core/table';

export const AnsweringValueConfigLO = constants('AnsweringValueConfigLO', {
  CONDITION_ID: Text,
  /** Minutes in which the questions can be answered. */
  ANSWERING_TIME_LIMIT: Int,
});
