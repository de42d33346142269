import { Int, Lang, table } from '../core/table';

/** The bounties, in the order in which they are listed. */
export const TeamDungeonConfigLO = table('TeamDungeonConfigLO', {
  id: Int,
  name: Lang,
  /** The player level that opens the bounty. */
  unlockLevel: Int,
});
