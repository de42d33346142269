import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { RewardStrip } from '#model/cell/RewardStrip';
import { ClaimState } from '#model/claim/ClaimState';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import type { PackDay } from '../FirstGiftParser';

const FirstGiftItemH = bind(
  CBaseView,
  {
    bgImg: image('', { sidedAlign: 0, stretch: true }),
    nameTF: label('', { x: 0, y: 108, w: 160 }),
    item1: view(() => RewardCell, { x: 0, y: 28 }),
    moreStrip: view(() => RewardStrip, { x: 0, y: -80, w: 176, scale: 0.92 }),
    maskImg: image('ui_mask', { sidedAlign: 4, stretch: true, alpha: 0.45 }),
    claimedImg: image('seal_已领', { x: 0, y: 0, w: 72, h: 108, angle: 12 }),
  },
  { w: 180, h: 272 },
);

/** What a pack pays on one day; the first reward large. */
@component('FirstGiftItem')
export class FirstGiftItem extends FirstGiftItemH {
  show({ name, rewards }: PackDay, state: ClaimState): void {
    const [first, ...more] = rewards?.list ?? [];
    this.bgImg.skin = state === ClaimState.CLAIMABLE ? 'gift_klq_dk' : LookPicture.card;
    this.nameTF.text = name;
    this.item1.setData(first);
    this.moreStrip.array = more;
    this.maskImg.visible = this.claimedImg.visible = state === ClaimState.CLAIMED;
  }
}
