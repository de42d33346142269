import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';

export const FEN_IN_A_TENTH = 10;

/** The sum of what comes with `MONEY_CHANGE`: the payments of one frame, each in tenths of a yuan. */
export function paidFen(payments: readonly (number | undefined)[] = []): number {
  return payments.reduce<number>((fen, tenths = 0) => fen + Math.round(tenths * FEN_IN_A_TENTH), 0);
}

export function yuanOf(fen: number): number {
  return fen / 100;
}

/** The price of a row of `ChargeGoodsLO`, as "￥6". Empty when there is no such row. */
export function priceText(chargeGoodsId: number | undefined): string {
  const goods = chargeGoodsId ? ChargeGoodsLO.get(chargeGoodsId) : undefined;
  return goods ? `￥${yuanOf(goods.price)}` : '';
}
