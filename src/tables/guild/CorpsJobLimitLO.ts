import { Ints } from '../core/columns';
import { Lang, list, Text, table } from '../core/table';

/** The ranks of a guild by the name of their `CorpsJobType`, with what they may do. */
export const CorpsJobLimitLO = table('CorpsJobLimitLO', {
  id: Text,
  name: Lang,
  /** Names of `CorpsPermissionType`. */
  permissions: list(Text),
  /** Up to each of these counts, seats open at the guild level that stands beside it in `levels`. */
  numberLimit: Ints,
  levels: Ints,
});
