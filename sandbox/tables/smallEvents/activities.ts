export const LUCKY_WHEEL = 1401;
export const SUPER_WHEEL = 1801;
export const ZERO_BUY = 1901;
/** The row of the offer, whose number is not that of the activity. */
export const ZERO_BUY_OFFER = 1;
export const BARGAIN = 2001;
export const RISE_STEADILY = 2201;
export const NORMAL_CAT = 2701;
export const FESTIVAL_CAT = 2702;
export const SLOT_MACHINE = 3101;

/** What a spin of the lucky wheel costs. */
export const LUCKY_COIN = 4731;

/** Rows of the lucky wheel, which name their activity `baseId`. */
export function luckyRows<Row>(plain: readonly Row[]) {
  return plain.map((each, index) => ({ id: LUCKY_WHEEL * 100 + index + 1, baseId: LUCKY_WHEEL, ...each }));
}
