import { Ints } from '../core/columns';
import { Int, Lang, Rewards, table } from '../core/table';

/** Packs whose content the player partly picks. */
export const CustomGiftConfigLO = table('CustomGiftConfigLO', {
  id: Int,
  activityId: Int,
  name: Lang,
  /** Without one the pack is free, and comes back every day. */
  chargeGoodsId: Int,
  /** How often it can be bought. */
  astrictBuy: Int,
  fixedReward: Rewards,
  /** Groups of `ChoiceRewardGroupConfigLO`. */
  choiceRewardIds: Ints,
  rebate: Lang,
  /** Markup. */
  desc: Lang,
});
