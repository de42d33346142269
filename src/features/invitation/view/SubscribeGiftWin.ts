import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { rewardRow } from '#model/cell/pieces';
import { FissionValueConfigLO } from '#tables/invitation/FissionValueConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, title, view } from '#ui/layout/pieces';
import { FissionModule } from '../FissionModule';
import { SubscribeMsg } from '../FissionMsg';
import { FissionNetCmd } from '../FissionNetCmd';
import { FissionSubscribeType } from '../kinds';
import { Subscribe } from '../Subscribe';

const KIND = FissionSubscribeType.OFFLINE_REWARD;

const SubscribeGiftWinH = bind(CBaseWin, {
  titleTF: title('订阅有礼'),
  bannerView: view(() => ActivityBanner),
  hintTF: label('首次订阅，即可领取', { color: Look.fadedInk }),
  rewardBox: rewardRow(),
  subscribeBtn: button('订阅', { main: true }),
});

/** Offers a gift for the first subscription. */
@component('SubscribeGiftWin')
export class SubscribeGiftWin extends SubscribeGiftWinH {
  override regView(): void {
    this.regViewFun(FissionModule.ins, Object.values(SubscribeMsg), this.showState);
    followReconnection(this, this.showState);
  }

  override onShow(): void {
    this.bannerView.show({ title: '飞鸽传书', slogan: '离线收获将满，传信相告', color: 'teal', emblem: 'dove' });
    this.rewardBox.array = FissionValueConfigLO.SUBSCRIPTION_REWARDS?.list;
    this.addClick(this.subscribeBtn, this.onTap);
    this.showState();
  }

  private showState(): void {
    const isSubscribed = FissionModule.ins.isSubscribe(KIND);
    this.subscribeBtn.text = isSubscribed ? '领取' : '订阅';
    this.subscribeBtn.gray = isSubscribed && FissionModule.ins.drawFirstSubscribe;
  }

  private onTap(): void {
    if (FissionModule.ins.drawFirstSubscribe) App.tips.toast('您已经领取过订阅奖励了');
    else if (FissionModule.ins.isSubscribe(KIND)) FissionNetCmd.ins.drawFirstSubscribeReward();
    else Subscribe.subscribe(KIND);
  }
}
