export const IMMORTAL_SIGN = 301;
export const CONTINUOUS_CHARGE = 501;
/** The row of the continuous charge, whose number is not that of the activity. */
export const CONTINUOUS_BASE = 1;
export const WEEK_CHARGE = 701;
export const SEASON_CHARGE = 702;
export const FESTIVAL_CHARGE = 703;
export const IMMORTAL_GIFTS = 1231;
export const WELFARE_CHARGE = 2601;
export const FAN_LOTTERY = 2801;

/** The amounts of the continuous charge, in fen. */
export const DAY_AMOUNTS = [600, 3000, 9800];
