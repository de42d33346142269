/** The points of the trial, which its shop takes. */
export const ZEN = 73;
export const TRIAL_MALL = 'MALL_DHARMA';

export const WAVES = 60;
/** The figures, by their kind: 1 to 3 come in groups, 9 is a master. */
const FIRST_FIGURE = 1600;
export const figureOf = (kind: number): number => FIRST_FIGURE + kind;
export const masterOf = (wave: number): number => 5200 + wave;

/** The strength of the first master. A run ends a few waves further after anything was raised. */
const FIRST_STRENGTH = 60_000;
const GAIN = 1.09;
export const strengthOf = (wave: number): number => Math.round(FIRST_STRENGTH * GAIN ** (wave - 1));
