import { Cost, constants, Int, Text } from '../core/table';

/** The constants of the companion dungeon. */
export const PetDungeonValueConfigLO = constants('PetDungeonValueConfigLO', {
  /** The cost of a run. */
  ENTRY_COST: Cost,
  /** How many rewards a run may bring home. */
  SELECT_REWARD_AMOUNT: Int,
  EXP_ICON: Text,
});
