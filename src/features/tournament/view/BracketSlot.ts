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
const HONOUR = { x: 0, y: HEAD_Y - 32 };
/** Three lines of notes end above the next head. */
const NOTE_PITCH = 25;
const LINE = { w: SLOT_WIDTH, size: TypeSize.small, color: Look.fadedInk };

const BracketSlotH = bind(
  CBaseView,
  {
    emptyImg: image(LookPicture.field, { x: 0, y: HEAD_Y, w: 84, h: 84, stretch: true }),
    emptyTF: label('', { x: 0, y: HEAD_Y, w: 76, size: TypeSize.small, color: Look.fadedInk }),
    head: view(() => PlayerHead, { x: 0, y: HEAD_Y, scale: 0.75 }),
    honourImg: image(LookPicture.plate, { ...HONOUR, w: 80, h: 32, stretch: true }),
    honourTF: label('', { ...HONOUR, w: 72, size: TypeSize.small, color: Look.gold }),
    nameTF: label('', { x: 0, y: -4, w: SLOT_WIDTH }),
    notesTF: label('', { ...LINE, x: 0, y: -20, anchorY: 1, wrap: true }),
  },
  { w: SLOT_WIDTH, h: SLOT_HEIGHT },
);

/** One place of a bracket: a player, a bye, or how many are still in the contest. */
@component('BracketSlot')
export class BracketSlot extends BracketSlotH {
  override onInit(): void {
    this.notesTF.lineHeight = NOTE_PITCH;
  }

  /** Who has won the bracket bears `emptyText` as a title. */
  show({ player, notes = [], isOut, isBye }: BracketPlace, emptyText: string, isTop = false): void {
    this.emptyImg.visible = this.emptyTF.visible = !player;
    this.head.visible = !!player;
    this.emptyTF.text = isBye ? '轮空' : emptyText;
    this.honourImg.visible = this.honourTF.visible = !!player && isTop;
    this.honourTF.text = emptyText;
    this.nameTF.text = player?.name ?? '';
    const isOwn = isSameId(player?.id, PlayerModule.ins.vo.id);
    this.nameTF.fontColor = isOwn ? Look.cinnabar : isOut ? Look.fadedInk : Look.ink;
    this.notesTF.text = player ? notes.join('\n') : '';
    this.head.node.setGray(isOut);
    if (player) this.head.setAvatar(player);
  }
}
