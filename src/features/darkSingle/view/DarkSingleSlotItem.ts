import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { box, image, view } from '#ui/layout/pieces';
import type { DarkSingleItemVo } from '../DarkSingleItemVo';

const SCALE = 0.82;
const SIDE = 110 * SCALE;

const DarkSingleSlotItemH = bind(
  CBaseView,
  {
    groundImg: image(LookPicture.card, { x: 0, y: 0, w: SIDE, h: SIDE, stretch: true }),
    addImg: image('icon_plus', { x: 0, y: 0, w: 48, h: 48 }),
    lockImg: image('icon_lock', { x: 0, y: 0, w: 48, h: 48 }),
    rewardBox: view(() => RewardCell, { x: 0, y: 0, scale: SCALE }),
    clickBox: box({ x: 0, y: 0, w: SIDE, h: SIDE }),
  },
  { w: SIDE, h: SIDE },
);

/** A slot: with its charm, empty or locked. */
@component('DarkSingleSlotItem')
export class DarkSingleSlotItem extends DarkSingleSlotItemH {
  setData(isUnlock: boolean, charm: DarkSingleItemVo | null | undefined, onTap?: () => void): void {
    this.lockImg.visible = !isUnlock;
    this.addImg.visible = isUnlock && !charm;
    this.rewardBox.visible = isUnlock && !!charm;
    this.rewardBox.setData(charm?.parser);
    this.rewardBox.allowClick(false);
    if (onTap) this.addClick(this.clickBox, onTap);
  }
}
