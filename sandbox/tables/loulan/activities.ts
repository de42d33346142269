export const LOULAN_HUNT = 2501;
export const LOULAN_TRIALS = 2401;
export const LOULAN_SIGN = 930;
export const LOULAN_EXCHANGE = 1130;
export const LOULAN_BOOST = 1131;
export const LOULAN_CHARGE = 730;
/** The edition about good and evil. */
export const EVIL_HUNT = 2502;
export const EVIL_EXCHANGE = 1132;

/** The item that pays for a draw of the treasure hunts. */
export const BELL = 4771;
export const bells = (count: number) => `2_${BELL}_${count}`;

/** The row of a hunt's grand prize at this place. */
export const grandIdOf = (huntId: number, place: number) => huntId * 100 + 51 + place;
