import { Cost, constants, Int, Text } from '../core/table';

/** The constants of the companion dungeon. */
export const PetDungeonValueConfigLO = constants('PetDungeonValueConfigLO', {
  ENTRY_COST: Cost,
  /** How many rewards a run may bring home. */
  SELECT_REWARD_AMOUNT: Int,
  EXP_ICON: Text,
});
