import { Int, list, table } from '../core/table';

/** The groups of monsters of each wave, in the order in which they come. The spelling of the column is shared. */
export const DharmaMonsterSelectLO = table('DharmaMonsterSelectLO', {
  id: Int,
  /** The wave. */
  keyId: Int,
  /** Rows of `DharmaMonsterShowOutLO`, of which one is drawn. */
  ramdomList: list(Int),
});
