import { component } from '#engine/scene/ClassRegistry';
import { isSameId } from '#framework/isSameId';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import type { BracketPlace } from '../bracket';

const SLOT_WIDTH = 132;
const SLOT_HEIGHT = 196;
/** Where the lines lead to. */
export const HEAD_Y = 56;
const LINE = { w: SLOT_WIDTH, size: TypeSize.small, color: Look.fadedInk };

const BracketSlotH = bind(
  CBaseView,
  {
    emptyImg: image(LookPicture.field, { x: 0, y: HEAD_Y, w: 84, h: 84, stretch: true }),
    emptyTF: label('', { x: 0, y: HEAD_Y, w: 76, size: TypeSize.small, color: Look.fadedInk }),
    head: view(() => PlayerHead, { x: 0, y: HEAD_Y, scale: 0.75 }),
    nameTF: label('', { x: 0, y: -4, w: SLOT_WIDTH }),
    notesTF: label('', { ...LINE, x: 0, y: -20, anchorY: 1, wrap: true }),
  },
  { w: SLOT_WIDTH, h: SLOT_HEIGHT },
);

/** One place of a bracket: a player, a bye, or how many are still in the contest. */
@component('BracketSlot')
export class BracketSlot extends BracketSlotH {
  show({ player, notes = [], isOut, isBye }: BracketPlace, emptyText: string): void {
    this.emptyImg.visible = this.emptyTF.visible = !player;
    this.head.visible = !!player;
    this.emptyTF.text = isBye ? '轮空' : emptyText;
    this.nameTF.text = player?.name ?? '';
    const isOwn = isSameId(player?.id, PlayerModule.ins.vo.id);
    this.nameTF.fontColor = isOwn ? Look.cinnabar : isOut ? Look.fadedInk : Look.ink;
    this.notesTF.text = player ? notes.join('\n') : '';
    this.head.node.setGray(isOut);
    if (player) this.head.setAvatar(player);
  }
}
