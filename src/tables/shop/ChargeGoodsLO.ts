import { Int, Lang, Text, table } from '../core/table';

/** Things sold for money. */
export const ChargeGoodsLO = table('ChargeGoodsLO', {
  id: Int,
  name: Lang,
  /** Fen: what the player is shown. */
  price: Int,
  /** Fen: what the platform is asked to take. */
  discount: Int,
  sdkid: Text,
  iosSdkid: Text,
});
