import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { BracketPlace } from '../bracket';
import { headPieces, NOTE_PITCH, showPlace } from './showPlace';

export const TOP_WIDTH = 304;
export const TOP_HEIGHT = 104;
const TEXT = { x: -40, w: 176, anchorX: 0, align: 'left' } as const;
const NAME_Y = [0, 14, 26];
const HONOUR = { x: 100, y: TOP_HEIGHT / 2 } as const;

const BracketTopH = bind(
  CBaseView,
  {
    plateImg: image(LookPicture.plate, { x: 0, y: 0, w: TOP_WIDTH, h: TOP_HEIGHT, stretch: true }),
    emptyTF: label('', { x: 0, y: 0, w: 240, size: TypeSize.large, color: Look.gold }),
    ...headPieces(-92, 0),
    nameTF: label('', { ...TEXT, y: 0 }),
    notesTF: label('', { ...TEXT, y: 0, anchorY: 1, size: TypeSize.small, color: Look.paper, wrap: true }),
    honourImg: image(LookPicture.mainButton, { ...HONOUR, w: 112, h: 40, stretch: true }),
    honourTF: label('', { ...HONOUR, w: 88, size: TypeSize.small, color: Look.paper }),
  },
  { w: TOP_WIDTH, h: TOP_HEIGHT },
);

/** Who has won the bracket, with a title; before that, what there is to win. */
@component('BracketTop')
export class BracketTop extends BracketTopH {
  override onInit(): void {
    this.notesTF.lineHeight = NOTE_PITCH;
  }

  show(place: BracketPlace, honour: string): void {
    const nameY = NAME_Y[place.notes?.length ?? 0] ?? 0;
    this.nameTF.node.y = nameY;
    this.notesTF.node.y = nameY - NOTE_PITCH / 2;
    showPlace(this, place, honour);
    this.nameTF.fontColor = Look.gold;
    this.honourImg.visible = this.honourTF.visible = !!place.player;
    this.honourTF.text = honour;
  }
}
