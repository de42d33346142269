/** One purchase as the channel's platform gets it. */
export interface PayInfo {
  amount: number;
  /** Serial number of the order. */
  scid: string | number;
  goodsID: number;
  sdkGoodsID: string;
  goodsName: string;
  goodsDes: string;
  /** Price in hundredths of the currency. */
  goodsBean: number;
  callbackURL: string;
  callbackInfo: string;
  chargeMount: number;
  rate: number;
  isGift?: boolean;
}
