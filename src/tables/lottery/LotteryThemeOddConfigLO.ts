import { Ints } from '../core/columns';
import { dict, Float, Int, Lang, list, Rewards, Text, table } from '../core/table';

/** One group of a pool's odds, as they are shown. */
export const LotteryThemeOddConfigLO = table('LotteryThemeOddConfigLO', {
  id: Int,
  themeId: Text,
  name: Lang,
  odd: Float,
  rews: Rewards,
  /** The chance of each reward. */
  pros: list(Float),
  /** By condition: the codes that are left out while it fails. */
  spFilter: dict(Ints),
});
