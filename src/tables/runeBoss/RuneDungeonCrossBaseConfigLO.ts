import { Int, Lang, list, Rewards, Text, table } from '../core/table';

/** The rune bosses. */
export const RuneDungeonCrossBaseConfigLO = table('RuneDungeonCrossBaseConfigLO', {
  id: Text,
  name: Lang,
  monsterId: Int,
  /** Monday is 1, Sunday 7. */
  weekdays: list(Int),
  rewards: Rewards,
  openDesc: Lang,
});
