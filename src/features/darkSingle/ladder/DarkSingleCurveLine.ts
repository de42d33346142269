type End = readonly [x: number, y: number, scale: number, alpha: number];
type Segment = readonly [upper: End, lower: End];

/** Below the path nothing is seen. */
const LAST: Segment = [
  [304, -374, 1, 0],
  [-40, -682, 1, 0],
];

/** From the far end of the path to the near one. */
const SEGMENTS: readonly Segment[] = [
  [
    [-15, 346, 0.3, 0],
    [66, 259, 0.3, 0],
  ],
  [
    [66, 259, 0.3, 0],
    [-35, 228, 0.4, 0.3],
  ],
  [
    [-35, 228, 0.4, 0.3],
    [115, 181, 0.4, 0.5],
  ],
  [
    [115, 181, 0.4, 0.5],
    [-126, 95, 0.5, 0.6],
  ],
  [
    [-126, 95, 0.5, 0.6],
    [166, -8, 0.6, 1],
  ],
  [
    [166, -8, 0.6, 1],
    [-200, -195, 0.8, 1],
  ],
  [
    [-200, -195, 0.8, 1],
    [304, -374, 1, 1],
  ],
  LAST,
];

/** The winding path on which the cards of the stages run into the distance. */
export const DarkSingleCurveLine = {
  findLine: (y: number): Segment => SEGMENTS.find(([, lower]) => lower[1] <= y) ?? LAST,

  /** How a card stands at that height. */
  at(y: number): { x: number; scale: number; alpha: number } {
    const [upper, lower] = DarkSingleCurveLine.findLine(y);
    const share = (y - lower[1]) / (upper[1] - lower[1]);
    const value = (index: 0 | 2 | 3) => lower[index] + share * (upper[index] - lower[index]);
    return { x: value(0), scale: value(2), alpha: value(3) };
  },
};
