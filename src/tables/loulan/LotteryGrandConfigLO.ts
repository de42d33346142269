import { Costs, Int, Rewards, Text, table } from '../core/table';

/** Treasure hunts; the id is the activity's. */
export const LotteryGrandConfigLO = table('LotteryGrandConfigLO', {
  id: Int,
  poolId: Text,
  /** Free draws of a day. */
  freeTimes: Int,
  /** Draws of a day that gold may pay. */
  goldLotteryTimes: Int,
  goldCostList: Costs,
  costItemList: Costs,
  multiTimes: Int,
  recordLimit: Int,
  /** UI id of the gifts that go with it. */
  boostId: Text,
  /** The storage box that holds its tab. */
  parentUiid: Text,
  /** The pictures behind the hunt, and behind that one. */
  bgImg: Text,
  bgDiImg: Text,
  /** What the greeting at login shows. */
  rewards: Rewards,
});
