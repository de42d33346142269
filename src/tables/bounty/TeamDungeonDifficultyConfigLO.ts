import { Int, Lang, list, Rewards, table } from '../core/table';

/** The difficulties of the bounties. */
export const TeamDungeonDifficultyConfigLO = table('TeamDungeonDifficultyConfigLO', {
  id: Int,
  /** Row of `TeamDungeonConfigLO`. */
  dungeonId: Int,
  /** What teams and lists name it by; the data keep it equal to the id. The spelling is the published table's. */
  difflculty: Int,
  name: Lang,
  /** The difficulty that has to be passed before; -1 or 0 for none. */
  lastPassId: Int,
  monsterIds: list(Int),
  /** A reward for which the members roll. */
  extraReward: Rewards,
  rewards: Rewards,
  /** For members who only help. */
  helpRewards: Rewards,
});
