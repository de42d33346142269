import { Int, Text, table } from '../core/table';

/** Seasons that come again, by their UI id. */
export const PlayTimeConfigLO = table('PlayTimeConfigLO', {
  id: Text,
  /** From the end of one to the beginning of the next. */
  gapMinute: Int,
});
