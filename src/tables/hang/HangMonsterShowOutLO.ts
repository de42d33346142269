import { Ints } from '../core/columns';
import { Int, list, table } from '../core/table';

/** What one wave of the idle battle consists of. */
export const HangMonsterShowOutLO = table('HangMonsterShowOutLO', {
  id: Int,
  /** Rows of `HangMonsterConfigLO`. */
  group: list(Int),
  /** Least and most of each. */
  stepList: list(Ints),
  /** Milliseconds before each appears. */
  genList: list(Int),
});
