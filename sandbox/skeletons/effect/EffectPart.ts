import type { Drawing } from '../Drawing';

/** One moving picture of an effect. */
export interface EffectPart {
  drawing: Drawing;
  /** Enlarges the drawing: what covers the screen needs no fine lines. */
  size?: number;
  /** Drawn in white: it takes its colour from the animation. */
  isLight?: boolean;
  /** Whole turns in a round, counter-clockwise. */
  spin?: number;
  /** How much it grows and shrinks in a round, as a share of its size. */
  pulse?: number;
  /** Units by which it hovers up and down. */
  hover?: number;
  /** Units by which it travels in a round, fading in and out on the way. */
  travel?: readonly [x: number, y: number];
  /** Share of the round by which it comes later than the first part. */
  delay?: number;
}

export interface Effect {
  parts: EffectPart[];
  /** Bursts out and is gone, instead of appearing and staying. */
  isBurst?: boolean;
}
