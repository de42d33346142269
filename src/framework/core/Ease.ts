/** The value of a property after `elapsed` of `duration`, on its way from `start` to `start + change`. */
export type EaseFunction = (elapsed: number, start: number, change: number, duration: number) => number;

/** How far a movement has come after this share of its time, for one that starts slowly. */
type Curve = (share: number) => number;

const easeIn =
  (curve: Curve): EaseFunction =>
  (t, b, c, d) =>
    b + c * curve(t / d);

const easeOut =
  (curve: Curve): EaseFunction =>
  (t, b, c, d) =>
    b + c * (1 - curve(1 - t / d));

const easeInOut =
  (curve: Curve): EaseFunction =>
  (t, b, c, d) =>
    b + (c / 2) * (t < d / 2 ? curve((2 * t) / d) : 2 - curve(2 - (2 * t) / d));

const linear: EaseFunction = (t, b, c, d) => b + (c * t) / d;
const sine: Curve = (share) => 1 - Math.cos((share * Math.PI) / 2);
const quad: Curve = (share) => share * share;
const cubic: Curve = (share) => share ** 3;
const quart: Curve = (share) => share ** 4;
const strong: Curve = (share) => share ** 5;
const expo: Curve = (share) => (share <= 0 ? 0 : 2 ** (10 * share - 10));
const circ: Curve = (share) => 1 - Math.sqrt(1 - Math.min(1, share * share));
/** Moves back by a tenth of the way first. */
const back: Curve = (share) => share * share * (2.70158 * share - 1.70158);

/** Curves of movement. `In` starts slowly, `Out` ends slowly. */
export const Ease = {
  linearNone: linear,
  linearIn: linear,
  linearOut: linear,
  linearInOut: linear,
  sineIn: easeIn(sine),
  sineOut: easeOut(sine),
  sineInOut: easeInOut(sine),
  quadIn: easeIn(quad),
  quadOut: easeOut(quad),
  quadInOut: easeInOut(quad),
  cubicIn: easeIn(cubic),
  cubicOut: easeOut(cubic),
  cubicInOut: easeInOut(cubic),
  quartIn: easeIn(quart),
  quartOut: easeOut(quart),
  quartInOut: easeInOut(quart),
  strongIn: easeIn(strong),
  strongOut: easeOut(strong),
  strongInOut: easeInOut(strong),
  expoIn: easeIn(expo),
  expoOut: easeOut(expo),
  expoInOut: easeInOut(expo),
  circIn: easeIn(circ),
  circOut: easeOut(circ),
  circInOut: easeInOut(circ),
  backIn: easeIn(back),
  backOut: easeOut(back),
  backInOut: easeInOut(back),
} as const satisfies Record<string, EaseFunction>;

export type EaseName = keyof typeof Ease;
