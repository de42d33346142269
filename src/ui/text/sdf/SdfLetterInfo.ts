// Offered to servers, data and hosts: nothing in the game calls it.

/** One UTF-16 code unit of a laid out text. */
export interface SdfLetterInfo {
  char: string;
  /** Its key in the font. */
  hash: string;
  /** Placed from a character of the font; false for line ends and what the font lacks. */
  valid: boolean;
  line: number;
  /** Left and upper edge of the letter's box before the alignment; y up from the first line's top. */
  x: number;
  y: number;
  /** The number of its quad, when it has one. */
  quadsIndex: number;
  hasQuad: boolean;
  visible: boolean;
}
