import { COVER_SIDE } from '#ui/layout/darken';
import type { Place } from '#ui/layout/Piece';
import { button, image } from '#ui/layout/pieces';

export const MIDDLE = { x: 0, y: 0 } as const;
/** The colour of descriptions and attributes on paper. */
export const TEXT_COLOR = '#495365';
/** Lies over the whole screen, wherever its view stands. */
export const screenCover = (place: Place = {}) => ({ ...MIDDLE, w: COVER_SIDE, h: COVER_SIDE, ...place });

export function arrows(left: Place, right: Place) {
  const [size, sign] = [
    { w: 72, h: 72 },
    { ...MIDDLE, w: 32, h: 40 },
  ];
  return {
    leftBtn: button('', { ...size, ...left }, { leftImg: image('arrow', { ...sign, angle: 180 }) }),
    rightBtn: button('', { ...size, ...right }, { rightImg: image('arrow', sign) }),
  };
}
