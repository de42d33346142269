import { Int, Lang, table } from '../core/table';

/** The bounties, in the order in which they are listed. */
export const TeamDungeonConfigLO = table('TeamDungeonConfigLO', {
  id: Int,
  name: Lang,
  /** Of the player. */
  unlockLevel: Int,
});
