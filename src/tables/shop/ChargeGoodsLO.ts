import { Int, Lang, Rewards, Text, table } from '../core/table';

/** Things sold for money. */
export const ChargeGoodsLO = table('ChargeGoodsLO', {
  id: Int,
  name: Lang,
  /** Price in fen. */
  discount: Int,
  sdkid: Text,
  iosSdkid: Text,
  type: Text,
  rewards: Rewards,
});
