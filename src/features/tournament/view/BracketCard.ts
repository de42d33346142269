import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { BracketPlace } from '../bracket';
import { headPieces, showBeside, wordsBeside } from './showPlace';

export const CARD_WIDTH = 264;
export const CARD_HEIGHT = 88;

const BracketCardH = bind(
  CBaseView,
  {
    cardImg: image(LookPicture.band, { x: 0, y: 0, w: CARD_WIDTH, h: CARD_HEIGHT, stretch: true }),
    emptyTF: label('', { x: 0, y: 0, w: 240, color: Look.fadedInk }),
    ...headPieces(-88, 0),
    ...wordsBeside(168, Look.fadedInk),
  },
  { w: CARD_WIDTH, h: CARD_HEIGHT },
);

/** A place that has to be won: a card with a head and what there is to say beside it. */
@component('BracketCard')
export class BracketCard extends BracketCardH {
  show(place: BracketPlace, emptyText: string): void {
    showBeside(this, place, emptyText);
  }
}
