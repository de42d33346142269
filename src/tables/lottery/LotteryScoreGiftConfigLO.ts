import { Ints, Jump } from '../core/columns';
import { Int, Lang, Text, table } from '../core/table';

/** What the points of a score type buy. */
export const LotteryScoreGiftConfigLO = table('LotteryScoreGiftConfigLO', {
  id: Text,
  desc: Lang,
  /** The choices; a request names one by its position. */
  rewardsId: Ints,
  conditionId: Text,
  /** Leads to where the condition can be met. */
  openFun: Jump,
  score: Int,
});
