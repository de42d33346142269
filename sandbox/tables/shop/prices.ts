/** The item that pays one yuan. */
export const VOUCHER = 4701;

export const PRICES = [1, 3, 6, 8, 12, 18, 25, 30, 45, 50, 68, 88, 98, 128, 168, 198, 258, 328, 488, 648] as const;

/** The row of `ChargeGoodsLO` that costs this many yuan; any feature may sell by it. */
export function goodsOfPrice(yuan: (typeof PRICES)[number]): number {
  return 1000 + yuan;
}

/** What a yuan buys in gold. Whatever is sold for money is worth at least that. */
export const GOLD_OF_YUAN = 100;

/** The steps of the recharge window, in yuan. */
export const RECHARGES = [6, 30, 68, 128, 328, 648] as const;

/** The packages of that window have the goods from this id on: it lets those from 12 on glow, the two dearest. */
export const FIRST_PACKAGE_GOODS = 8;
