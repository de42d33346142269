import { redPoint } from '#ui/frames/pieces';
import { Look, TypeSize } from '#ui/layout/look';
import type { Place } from '#ui/layout/Piece';
import { button, image, label } from '#ui/layout/pieces';

/** The round button that unfolds a menu. It looks like those in the menu. */
export function foldButton(caption: string, picture: string, place: Place) {
  return button(
    '',
    { skin: '', w: 88, h: 88, ...place },
    {
      foldImg: image(picture, { w: 72, h: 72, y: 8 }),
      foldTF: label(caption, { w: 96, y: -32, size: TypeSize.small, color: '#f6d98a', stroke: Look.ink }),
      arrowImg: image('main_chevron', { w: 24, h: 24, x: 36, y: 8 }),
      redPoint: redPoint('', { wtop: -2, wright: 0 }),
    },
  );
}
