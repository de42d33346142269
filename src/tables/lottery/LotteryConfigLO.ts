import { Cost, Int, Lang, Rewards, Text, table } from '../core/table';

/** One way to draw from a pool: once, many times, or for a video. All rows of one `type` are a pool. */
export const LotteryConfigLO = table('LotteryConfigLO', {
  id: Int,
  type: Text,
  /** The cost of the draw; absent on the free row. */
  costs: Cost,
  /** The first of these comes with every draw of the row. */
  rewards: Rewards,
  /** How many draws are made at once. */
  actions: Int,
  /** Within this many draws the guarantee hits. */
  notHitTimes: Int,
  /** The placement whose video pays for the free row. */
  advertisement: Text,
  themeId: Int,
  /** The key of the pool's wishes. */
  activityId: Int,
  scoreType: Text,
  /** The points that a draw brings in its theme. */
  value: Int,
  desc: Lang,
  /** The `themeId` of its odds. */
  chooseType: Text,
  /** The condition of a camp's pool without a theme. */
  lockId: Text,
  /** The row of `GoodsSettingLO` that sells what a draw costs. */
  costMallId: Int,
  /** The condition for skipping the animation. */
  jumpConditionId: Text,
});
