import type { Place } from '#ui/layout/Piece';
import { button, image } from '#ui/layout/pieces';
import { caption, medallion, ROUND_BUTTON, smallRedPoint } from '../buttons/pieces';

/** The round button that folds and unfolds a menu. It looks like those in the menu. */
export function foldButton(text: string, picture: string, place: Place) {
  return button(
    '',
    { skin: '', ...ROUND_BUTTON, ...place },
    {
      foldImg: medallion(picture),
      foldTF: caption(text, '#f6d98a'),
      arrowImg: image('main_chevron', { w: 24, h: 24, x: 36, y: 8 }),
      redPoint: smallRedPoint(),
    },
  );
}
