import { Cost, Int, Lang, Rewards, Text, table } from '../core/table';

/** The kinds of daily copies. */
export const DailySingleTimesConfigLO = table('DailySingleTimesConfigLO', {
  id: Int,
  name: Lang,
  /** Its UI setting names the red point. */
  uiid: Text,
  conditionId: Text,
  bgImg: Text,
  /** Of one challenge. */
  attackCost: Cost,
  adType: Text,
  viewReward: Rewards,
});
