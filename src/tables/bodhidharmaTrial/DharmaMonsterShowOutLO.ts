import { Ints } from '../core/columns';
import { Int, list, table } from '../core/table';

/** What a group of the Bodhidharma trial consists of. */
export const DharmaMonsterShowOutLO = table('DharmaMonsterShowOutLO', {
  id: Int,
  /** Rows of `DharmaMonsterConfigLO`. */
  group: list(Int),
  /** Least and most of each. */
  stepList: list(Ints),
  /** Milliseconds before each begins to act. */
  genList: list(Int),
});
