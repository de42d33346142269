import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { BracketPlace } from '../bracket';
import { headPieces, showBeside, wordsBeside } from './showPlace';

const TOP_WIDTH = 304;
export const TOP_HEIGHT = 104;
const HONOUR = { x: 100, y: TOP_HEIGHT / 2 } as const;

const BracketTopH = bind(
  CBaseView,
  {
    plateImg: image(LookPicture.plate, { x: 0, y: 0, w: TOP_WIDTH, h: TOP_HEIGHT, stretch: true }),
    emptyTF: label('', { x: 0, y: 0, w: 240, size: TypeSize.large, color: Look.gold }),
    ...headPieces(-92, 0),
    ...wordsBeside(176, Look.paper),
    honourImg: image(LookPicture.mainButton, { ...HONOUR, w: 112, h: 40, stretch: true }),
    honourTF: label('', { ...HONOUR, w: 88, size: TypeSize.small, color: Look.paper }),
  },
  { w: TOP_WIDTH, h: TOP_HEIGHT },
);

/** The winner of the bracket, with a title; before that, what there is to win. */
@component('BracketTop')
export class BracketTop extends BracketTopH {
  show(place: BracketPlace, honour: string): void {
    showBeside(this, place, honour);
    this.nameTF.fontColor = Look.gold;
    this.honourImg.visible = this.honourTF.visible = !!place.player;
    this.honourTF.text = honour;
  }
}
