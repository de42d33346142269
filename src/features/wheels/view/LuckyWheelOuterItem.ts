import { component } from '#engine/scene/ClassRegistry';
import { RewardCell, type RewardLike } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';

const LuckyWheelOuterItemH = bind(
  CBaseView,
  { rewardCell: view(() => RewardCell, { scale: 0.7 }) },
  { flow: 'stack', w: 80, h: 80 },
);

/** A reward on the outer wheel. */
@component('LuckyWheelOuterItem')
export class LuckyWheelOuterItem extends LuckyWheelOuterItemH {
  show(prize: { rewards?: RewardLike | undefined } | undefined): void {
    this.visible = !!prize;
    this.rewardCell.setData(prize?.rewards);
  }
}
