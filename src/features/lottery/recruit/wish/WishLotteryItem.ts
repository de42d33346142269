import { component } from '#engine/scene/ClassRegistry';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';

const ICON_SIZE = 100;

const WishLotteryItemH = bind(
  CBaseView,
  { bgImg: image('lottery_lantern', { w: 176, h: 176 }), iconImg: image('', { w: ICON_SIZE, h: ICON_SIZE }) },
  { flow: 'stack', w: 128, h: 128 },
);

/** A reward of the wish pool in its halo, or the empty place of the wish. */
@component('WishLotteryItem')
export class WishLotteryItem extends WishLotteryItemH {
  private reward: BaseRewardParser | undefined;

  override onInit(): void {
    this.addClick(this.iconImg, () => this.reward?.clickHandler(this.iconImg.node));
  }

  setData(reward: BaseRewardParser | undefined): void {
    this.reward = reward;
    this.iconImg.skin = reward?.getShowImg(ICON_SIZE, ICON_SIZE) ?? 'img_common_jh02';
  }
}
