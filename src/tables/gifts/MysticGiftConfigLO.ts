import { Int, Lang, Rewards, Text, table } from '../core/table';

/** Packs that the server offers for a short time. */
export const MysticGiftConfigLO = table('MysticGiftConfigLO', {
  id: Int,
  name: Lang,
  /** Packs of one type are one group. */
  type: Text,
  /** Groups that share a window. */
  uiGroup: Int,
  /** The UI id of its entry. */
  giftUIType: Text,
  chargeGoodsId: Int,
  patchChargeGoodsId: Int,
  /** The pack before it in a chain. Spelled so in the data. */
  lastGfitId: Int,
  rewards: Rewards,
  titleImg: Text,
  discountsDesc: Lang,
  /** "picture", or "picture:skeleton". */
  bgSkin: Text,
});
