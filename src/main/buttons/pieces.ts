import { RedPoint } from '#ui/frames/RedPoint';
import { Look, TypeSize } from '#ui/layout/look';
import type { Place } from '#ui/layout/Piece';
import { image, label, view } from '#ui/layout/pieces';

/** Size of a round button with its caption. */
export const ROUND_BUTTON = { w: 88, h: 88 };

/** Width of a sheet with five such buttons in a row, so that captions of four characters don't touch. */
export const DRAWER_WIDTH = 584;
export const DRAWER_GRID = { w: 536, gap: 24, columns: 5 } as const;

/** The place of a red point on a round button. It is small, so that the task bar's stands out among many. */
export const SMALL_DOT = { x: 27, y: 35, w: 20, h: 20 };

export const medallion = (picture = '') => image(picture, { w: 72, h: 72, y: 8 });

export const caption = (text = '', color: string = Look.paper) =>
  label(text, { w: 96, y: -32, size: TypeSize.small, color, stroke: Look.ink });

export const smallRedPoint = ({ x, y }: Place = SMALL_DOT) => view(() => RedPoint, { x, y, scale: SMALL_DOT.w / 32 });
