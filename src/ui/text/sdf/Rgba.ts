// Offered to servers, data and hosts: nothing in the game calls it.

/** A colour with opacity, 0 to 255 each. It is replaced, never changed in place. */
export interface Rgba {
  readonly r: number;
  readonly g: number;
  readonly b: number;
  readonly a: number;
}

export const WHITE: Rgba = { r: 255, g: 255, b: 255, a: 255 };
