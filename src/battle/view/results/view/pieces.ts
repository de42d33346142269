import type { Button } from '#engine/controls/Button';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { Piece, type Place } from '#ui/layout/Piece';
import { button, image, label } from '#ui/layout/pieces';

export const BRIGHT_GOLD = '#ffe08a';

/** A medallion with a word on its lower edge. */
export function medalButton(emblem: string, caption: string, place: Place = {}): Piece<Button> {
  const piece = button(caption, { skin: `menu_${emblem}`, size: TypeSize.small, w: 88, h: 88, ...place });
  const make = (name: string) => {
    const made = piece.make(name);
    if (made.label)
      Object.assign(made.label, { y: -44, fontColor: ON_PICTURE.color, stroke: 2, strokeColor: ON_PICTURE.stroke });
    return made;
  };
  return new Piece(make, piece.place, piece.more);
}

/** Darkens all of the screen, and takes its taps. */
export const shade = () => image('main_mask', { sidedAlign: -256, w: 720 });

/** The last line of a result: how it ends. */
export const footnote = (y = -520) => label('', { x: 0, y, color: Look.deepPaper, stroke: Look.ink });
