import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, redDot, spine, view } from '#ui/layout/pieces';
import { loopClip } from '#ui/spine/loopClip';
import { MartialArtsZhaoshiMgr } from '../MartialArtsZhaoshiMgr';
import type { MoveSlotRow } from '../moveRows';
import { MartialArtsZhaoshiBaseCell } from './MartialArtsZhaoshiBaseCell';

const MIDDLE = { x: 0, y: 14 };

const MartialArtsZhaoshiEnterItemH = bind(
  CBaseView,
  {
    emptyImg: image('img_common_pzk00', { ...MIDDLE, w: 96, h: 96 }),
    addImg: image('plus', { ...MIDDLE, w: 48, h: 48 }),
    lockImg: image('lock', { ...MIDDLE, w: 35, h: 40 }),
    baseItem: view(() => MartialArtsZhaoshiBaseCell, { ...MIDDLE, scale: 0.88 }),
    glowSpine: spine('', { ...MIDDLE, scale: 0.8, visible: false }),
    nameTF: label('', { x: 0, y: -50, w: 128, size: TypeSize.small }),
    redImg: redDot({ x: 40, y: 54 }),
  },
  { w: 128, h: 128 },
);

export const slotLockText = ({ unlockStar }: MoveSlotRow): string => `功法${unlockStar}星解锁`;

type OnSlotTap = (baseId: number | undefined, slot: MoveSlotRow) => void;

/** One of a card's slots for a move: filled, free or locked. */
@component('MartialArtsZhaoshiEnterItem')
export class MartialArtsZhaoshiEnterItem extends MartialArtsZhaoshiEnterItemH {
  declare dataSource: MoveSlotRow;

  setData(baseId: number | undefined, star: number, onTap: OnSlotTap): void {
    const slot = this.dataSource;
    const move = MartialArtsZhaoshiMgr.ins.zhaoshiVo(baseId);
    const isLocked = !move && star < slot.unlockStar;
    this.setTap(() => onTap(baseId, slot));
    this.baseItem.visible = !!move;
    if (move) this.baseItem.setData(move);
    loopClip(this.glowSpine, 'zhaoshi_pinzhi', move && MartialArtsZhaoshiMgr.qualityEffectSpine(move.quality));
    this.lockImg.visible = isLocked;
    this.addImg.visible = !move && !isLocked;
    this.redImg.visible = this.addImg.visible && MartialArtsZhaoshiMgr.ins.hasFreeMove();
    this.nameTF.text = move?.baseLo.name ?? (isLocked ? slotLockText(slot) : '');
    this.nameTF.fontColor = move ? Look.ink : Look.fadedInk;
  }

  /** Shows a slot of a card that is lent for a trial. */
  setDharmaData(baseId: number | undefined, star: number, onTap: OnSlotTap): void {
    this.setData(baseId, star, onTap);
    this.redImg.visible = false;
  }
}
