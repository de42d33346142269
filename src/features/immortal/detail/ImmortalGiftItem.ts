import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';

const ImmortalGiftItemH = bind(
  CBaseView,
  {
    itemView: view(() => RewardCell, { x: 0, y: 0 }),
    coverImg: image('ui_mask', { x: 0, y: 0, w: 104, h: 104, alpha: 0.55, stretch: true }),
  },
  { w: 120, h: 128 },
);

/** A kind of gift, with how many the player has. */
@component('ImmortalGiftItem')
export class ImmortalGiftItem extends ImmortalGiftItemH {
  declare dataSource: BaseRewardParser;

  show(isSelected: boolean): void {
    const { itemView, dataSource: gift } = this;
    itemView.setData(gift);
    if (gift.getTotalNum() > 1) itemView.setAmount(gift.getTotalNum());
    itemView.allowClick(false);
    itemView.changeSelected(isSelected);
    this.coverImg.visible = !gift.checkCost();
  }
}
