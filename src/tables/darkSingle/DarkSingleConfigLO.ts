import type { TableRow } from '../core/TableRow';
import { Int, Lang, Reward, Text, table } from '../core/table';

/** The stages of the dark dungeon; their ids count from 1 without a gap. */
export const DarkSingleConfigLO = table('DarkSingleConfigLO', {
  id: Int,
  name: Lang,
  singleDesc: Lang,
  cardBgImg: Text,
  cardRoleImg: Text,
  /** A reward that is only shown, in the tips. */
  fakeReward: Reward,
  /** Row of `DarkSingleMonsterLevelConfigLO`. */
  monsterLevel: Int,
  /** The boss. */
  monsterId: Int,
});

export type DarkSingleStageRow = TableRow<typeof DarkSingleConfigLO>;
