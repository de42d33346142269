import { component } from '#engine/scene/ClassRegistry';
import { RebateTag } from '#features/activity/gift/RebateTag';
import { RewardCell } from '#model/cell/RewardCell';
import type { TableRow } from '#tables/core/TableRow';
import type { LuckLotteryRewardConfigLO } from '#tables/smallEvents/LuckLotteryRewardConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, spine, stack, view } from '#ui/layout/pieces';

type Slot = TableRow<typeof LuckLotteryRewardConfigLO>;

const MISSED_ALPHA = 0.3;

const SuperWheelItemH = bind(
  CBaseView,
  {
    uprightBox: stack(
      { w: 110, h: 110, scale: 0.76 },
      {
        glowImg: image('ui_guang', { w: 208, h: 208 }),
        rewardBox: view(() => RewardCell),
        hitImg: image(LookPicture.selected, { w: 132, h: 132, stretch: true, visible: false }),
        bigTag: view(() => RebateTag, { x: 0, y: 60, scale: 1.1 }),
        uiSpine: spine('zhuanpan1_xuanzhong', { visible: false }),
      },
    ),
  },
  { flow: 'stack', w: 84, h: 84 },
);

/** One slot of the super wheel. */
@component('SuperWheelItem')
export class SuperWheelItem extends SuperWheelItemH {
  baseId: number | undefined;

  setData(slot: Slot | undefined): void {
    this.baseId = slot?.id;
    this.visible = !!slot;
    // The wheel rests where it began, so its things can stand upright.
    this.uprightBox.angle = -this.angle;
    this.rewardBox.setData(slot?.rewards);
    this.glowImg.visible = !!slot?.big;
    this.bigTag.text = slot?.big ? '大奖' : '';
  }

  /** When the wheel has stopped, what was hit lights up and the rest lies back. */
  showHit(isHit: boolean): void {
    this.alpha = isHit ? 1 : MISSED_ALPHA;
    this.hitImg.visible = this.uiSpine.visible = isHit;
    if (isHit) this.uiSpine.playAni('animation1');
  }

  clearHit(): void {
    this.alpha = 1;
    this.hitImg.visible = this.uiSpine.visible = false;
  }
}
