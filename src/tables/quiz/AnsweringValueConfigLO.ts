import { constants, Int, Text } from '../core/table';

export const AnsweringValueConfigLO = constants('AnsweringValueConfigLO', {
  CONDITION_ID: Text,
  /** Minutes from the start. */
  ANSWERING_TIME_LIMIT: Int,
});
