import type { Place } from '#ui/layout/Piece';

/** Height of the bottom bar, which covers this much of the main scene and of every hub. */
export const BOTTOM_BAR_HEIGHT = 144;

/** Places on the main scene for views of other features. The comments give the space that each has. */
export const MainPlace = {
  /** 400 × 96 */
  hangBar: { wcenterX: 24, wtop: 128 },
  /** 280 × 112 */
  bossBtn: { wcenterX: 0, wbottom: 336 },
  /** 208 × 72 */
  autoBossBtn: { wcenterX: 8, wtop: 208 },
  /** 496 × 104, between the line of news and the fighters' heads */
  guildCall: { wcenterX: 0, wtop: 336 },
  /** 496 × 112 */
  taskBar: { wleft: 8, wbottom: 216 },
  /** 704 × 48 */
  chatLine: { wcenterX: 0, wbottom: 160 },
  /** Round buttons, in a row above those beside the task bar. */
  missionEntry: { wleft: 8, wbottom: 328 },
  dayGift: { wright: 104, wbottom: 328 },
  thousandLottery: { wright: 8, wbottom: 328 },
  /** 200 × 112 */
  teamBubble: { wright: 8, wbottom: 424 },
} as const satisfies Record<string, Place>;
