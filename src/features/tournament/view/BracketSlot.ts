import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { BracketPlace } from '../bracket';
import { HEAD_SIZE, headPieces, NOTE_PITCH, showPlace } from './showPlace';

const NAME_HEIGHT = 28;
export const slotHeight = (notes: number) => HEAD_SIZE + NAME_HEIGHT + notes * NOTE_PITCH;
const SLOT_HEIGHT = slotHeight(2);
/** Where the lines lead to, from the middle of the place. */
export const HEAD_Y = (SLOT_HEIGHT - HEAD_SIZE) / 2;
const TEXT_WIDTH = 144;

const BracketSlotH = bind(
  CBaseView,
  {
    emptyImg: image(LookPicture.field, { x: 0, y: HEAD_Y, w: HEAD_SIZE, h: HEAD_SIZE, stretch: true, alpha: 0.5 }),
    emptyTF: label('', { x: 0, y: HEAD_Y, w: 72, size: TypeSize.small, color: Look.fadedInk }),
    ...headPieces(0, HEAD_Y),
    nameTF: label('', { x: 0, y: -16, w: TEXT_WIDTH }),
    notesTF: label('', {
      x: 0,
      y: -28,
      anchorY: 1,
      w: TEXT_WIDTH,
      size: TypeSize.small,
      color: Look.fadedInk,
      wrap: true,
    }),
  },
  { w: TEXT_WIDTH, h: SLOT_HEIGHT },
);

/** A place of the first round: a head, and what there is to say below it. */
@component('BracketSlot')
export class BracketSlot extends BracketSlotH {
  show(place: BracketPlace, emptyText: string): void {
    this.emptyImg.visible = !place.player;
    showPlace(this, place, emptyText);
  }
}
