import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import type { RewardSOs } from '#model/reward/RewardSOs';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, view } from '#ui/layout/pieces';

const FanSlotH = bind(
  CBaseView,
  {
    reward: view(() => RewardCell, { scale: 0.76 }),
    maskImg: image('ui_mask', { w: 80, h: 80, stretch: true, alpha: 0.6 }),
    stateImg: image('seal_已中', { w: 40, h: 60, angle: 12 }),
    checkImg: image(LookPicture.selected, { w: 96, h: 96, stretch: true }),
  },
  { flow: 'stack', w: 88, h: 88 },
);

/** One prize on a fan or a wheel. */
@component('FanSlot')
export class FanSlot extends FanSlotH {
  /** The one that was won last is marked. */
  show(prize: { rewards?: RewardSOs | undefined } | undefined, isWon: boolean, isMarked = false): void {
    this.visible = !!prize;
    this.checkImg.visible = isMarked;
    this.reward.setData(prize?.rewards?.item1st);
    this.maskImg.visible = this.stateImg.visible = isWon;
  }
}
