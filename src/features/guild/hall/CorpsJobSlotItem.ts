import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { CorpsModule } from '../CorpsModule';
import { playerOf } from '../members/CorpsMemberRow';
import type { CorpsMember } from '../records';

/** A seat of a rank, with its holder. */
export interface JobSlot {
  job: string;
  unlockLv: number;
  holder: CorpsMember | undefined;
}

const CorpsJobSlotItemH = bind(
  CBaseView,
  {
    frameImg: image(LookPicture.card, { x: 0, y: 16, w: 112, h: 112, stretch: true }),
    signImg: image('', { x: 0, y: 16, w: 56, h: 56 }),
    avatar: view(() => PlayerHead, { x: 0, y: 16 }),
    nameTF: label('', { x: 0, y: -60, w: 132, size: TypeSize.small }),
  },
  { w: 132, h: 152 },
);

@component('CorpsJobSlotItem')
export class CorpsJobSlotItem extends CorpsJobSlotItemH {
  override onInit(): void {
    this.avatar.useClick = false;
  }

  show({ unlockLv, holder }: JobSlot): void {
    const isLocked = unlockLv > CorpsModule.ins.corpsLv;
    this.avatar.visible = !isLocked && !!holder;
    this.signImg.skin = isLocked ? 'lock' : 'plus';
    this.signImg.visible = !this.avatar.visible;
    if (holder) this.avatar.setAvatar(playerOf(holder));
    this.nameTF.text = isLocked ? `${unlockLv}级解锁` : StringUtil.goBeyondToPoint(6, holder?.name) || '虚位以待';
    this.nameTF.fontColor = isLocked ? Look.cinnabar : holder ? Look.ink : Look.fadedInk;
  }
}
