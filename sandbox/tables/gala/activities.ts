export const GALA_WINE = 3701;
export const GALA_STORES = 3801;
export const GALA_PACKETS = 3901;
export const GALA_SIGN = 940;

/** The wine that is added to the vat. */
export const WINE = 4811;
export const wine = (jars: number) => `2_${WINE}_${jars}`;
/** Every jar of wine earns a tally; the stores take them. */
export const TALLY = 4812;
export const tallies = (count: number) => `2_${TALLY}_${count}`;
