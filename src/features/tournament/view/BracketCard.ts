import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { BracketPlace } from '../bracket';
import { headPieces, NOTE_PITCH, showPlace } from './showPlace';

export const CARD_WIDTH = 264;
export const CARD_HEIGHT = 88;
const HEAD_X = -88;
const TEXT = { x: -40, w: 168, anchorX: 0, align: 'left' } as const;
const NAME_Y = [0, 14, 26];

const BracketCardH = bind(
  CBaseView,
  {
    cardImg: image(LookPicture.band, { x: 0, y: 0, w: CARD_WIDTH, h: CARD_HEIGHT, stretch: true }),
    emptyTF: label('', { x: 0, y: 0, w: 240, color: Look.fadedInk }),
    ...headPieces(HEAD_X, 0),
    nameTF: label('', { ...TEXT, y: 0 }),
    notesTF: label('', { ...TEXT, y: 0, anchorY: 1, size: TypeSize.small, color: Look.fadedInk, wrap: true }),
  },
  { w: CARD_WIDTH, h: CARD_HEIGHT },
);

/** A place that has to be won: a card with a head and what there is to say beside it. */
@component('BracketCard')
export class BracketCard extends BracketCardH {
  override onInit(): void {
    this.notesTF.lineHeight = NOTE_PITCH;
  }

  show(place: BracketPlace, emptyText: string): void {
    const nameY = NAME_Y[place.notes?.length ?? 0] ?? 0;
    this.nameTF.node.y = nameY;
    this.notesTF.node.y = nameY - NOTE_PITCH / 2;
    showPlace(this, place, emptyText);
  }
}
