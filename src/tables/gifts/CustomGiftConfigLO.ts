import { Ints } from '../core/columns';
import { Int, Lang, Rewards, table } from '../core/table';

/** Packs whose content the player partly picks. */
export const CustomGiftConfigLO = table('CustomGiftConfigLO', {
  id: Int,
  activityId: Int,
  name: Lang,
  /** A pack without goods is free, and comes back every day. */
  chargeGoodsId: Int,
  /** How often the pack can be bought. */
  astrictBuy: Int,
  fixedReward: Rewards,
  /** Groups of `ChoiceRewardGroupConfigLO`. */
  choiceRewardIds: Ints,
  rebate: Lang,
  /** Markup. */
  desc: Lang,
});
