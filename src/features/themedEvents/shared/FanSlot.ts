import { component } from '#engine/scene/ClassRegistry';
import type { LotteryPrize } from '#features/chargeActivities/ChargeLotteryParser';
import { RewardCell } from '#model/cell/RewardCell';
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
    checkImg: image(LookPicture.selected, { w: 96, h: 96, stretch: true, visible: false }),
  },
  { flow: 'stack', w: 88, h: 88 },
);

/** One prize on the fan of the charge lottery. */
@component('FanSlot')
export class FanSlot extends FanSlotH {
  show(prize: LotteryPrize | undefined, isWon: boolean): void {
    this.visible = !!prize;
    this.reward.setData(prize?.rewards?.item1st);
    this.maskImg.visible = this.stateImg.visible = isWon;
  }
}
