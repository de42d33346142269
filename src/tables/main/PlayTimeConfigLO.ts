import { Int, Text, table } from '../core/table';

/** Seasons that come again, by their UI id. */
export const PlayTimeConfigLO = table('PlayTimeConfigLO', {
  id: Text,
  /** Minutes from the end of one season to the beginning of the next. */
  gapMinute: Int,
});
