import { Int, Text, table } from '../core/table';

/** Dice boards, by activity id. */
export const RichManSettingLO = table('RichManSettingLO', {
  id: Int,
  /** The number of its last cell; they count from 0. */
  cellNum: Int,
  /** Free throws for the whole event. */
  freeNum: Int,
  /** The item that pays for a throw. */
  diceCode: Int,
  /** Chooses the rows of `RichManCostSettingLO`. */
  costPool: Text,
});
