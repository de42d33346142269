import { Cost, Int, Lang, Rewards, Text, table } from '../core/table';

/** The kinds of daily copies. */
export const DailySingleTimesConfigLO = table('DailySingleTimesConfigLO', {
  id: Int,
  name: Lang,
  /** The UI id whose setting names the red point. */
  uiid: Text,
  conditionId: Text,
  bgImg: Text,
  attackCost: Cost,
  adType: Text,
  viewReward: Rewards,
});
