import { GainWays } from '../core/columns';
import { Int, Lang, Text, table } from '../core/table';

/** Treasure chests. */
export const TreasureBoxConfigLO = table('TreasureBoxConfigLO', {
  id: Int,
  type: Int,
  name: Lang,
  desc: Lang,
  viewDesc: Lang,
  boxDesc: Lang,
  quality: Int,
  icon: Text,
  rewardIcon: Text,
  gainType: GainWays,
  /** Most chests opened at once. */
  maxAmount: Int,
});
