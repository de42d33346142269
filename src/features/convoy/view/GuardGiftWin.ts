import { component } from '#engine/scene/ClassRegistry';
import { GiftRow, type GiftRowData } from '#features/activity/gift/GiftRow';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { watchActivities } from '#features/activity/watchActivities';
import { commonGiftRows, limitLeft } from '#features/gifts/common/commonGifts';
import { App } from '#framework/App';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { costMarkup } from '#model/reward/costMarkup';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title, view } from '#ui/layout/pieces';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { GuardModule } from '../GuardModule';

const GuardGiftWinH = bind(CBaseWin, {
  titleTF: title('镖局好礼'),
  banner: view(() => ActivityBanner, { fill: true }),
  list: list(() => GiftRow, { h: 616 }),
});

/** Gifts for those on the road. */
@component('GuardGiftWin')
export class GuardGiftWin extends GuardGiftWinH {
  /** Opens only while there are gifts. */
  static override openUI(): void {
    if (GuardModule.ins.gifts) super.openUI();
    else App.tips.toast('活动已结束');
  }

  override regView(): void {
    watchActivities(this, this.updateView);
  }

  override onShow(): void {
    this.updateView();
  }

  private updateView(): void {
    const { gifts } = GuardModule.ins;
    if (!gifts) {
      App.tips.toast('活动已结束');
      this.unRegView();
      this.timer.frameOnce(1, this, this.closeSelf);
      return;
    }
    const bestReward = gifts.giftLos().at(-1)?.rewards?.item1st;
    this.banner.show({ title: '镖局好礼', color: 'orange', emblem: 'camel', bestReward, endTime: gifts.endTime });
    this.list.array = commonGiftRows(gifts, limitLeft).map(askingBefore);
  }
}

/** A gift for gold or items is only bought once the player has agreed to its price. */
function askingBefore(gift: GiftRowData): GiftRowData {
  if (gift.state !== PurchaseState.COST) return gift;
  const question = `是否花费${costMarkup(gift.cost)}购买${gift.name}`;
  return { ...gift, onBuy: () => ConfirmWin.openTips(question, () => gift.onBuy()) };
}
