import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { AppInfo } from '#framework/device/AppInfo';
import { followReconnection } from '#login/account/followReconnection';
import { SdkFacade } from '#login/channel/SdkFacade';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { rewardRow } from '#model/cell/pieces';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { PlayerNetCmd } from '#model/player/PlayerNetCmd';
import { SmallRoutineConfigLO } from '#tables/invitation/SmallRoutineConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, title, view } from '#ui/layout/pieces';
import { SmallRoutineType } from '../kinds';
import { isSidebarRewardDrawn, launchOptions } from '../sidebar';

const SidebarRewardWinH = bind(CBaseWin, {
  titleTF: title('入口有礼'),
  bannerView: view(() => ActivityBanner),
  hintTF: label('从侧边栏进入游戏，即可领取', { color: Look.fadedInk }),
  rewardBox: rewardRow(),
  drawBtn: button('去侧边栏', { main: true }),
});

/** Offers a gift for entering the game from the host's sidebar. */
@component('SidebarRewardWin')
export class SidebarRewardWin extends SidebarRewardWinH {
  static override openUI(): void {
    App.gui.openUI(SidebarRewardWin, LayerType.UI_UP, false, false);
  }

  override regView(): void {
    this.regViewFun(PlayerModule.ins, PlayerMsg.MINI_REWARD, this.showState);
    followReconnection(this, this.showState);
  }

  override onShow(): void {
    this.bannerView.show({ title: '捷径相逢', slogan: '侧边栏中，一步入江湖', color: 'blue', emblem: 'present' });
    this.rewardBox.array = SmallRoutineConfigLO.get(SmallRoutineType.DOUYIN_SIDEBAR)?.rewards?.list;
    this.addClick(this.drawBtn, this.onTap);
    App.appInfo.on(AppInfo.ONSHOW, this, this.showState);
    this.showState();
  }

  override onHide(): void {
    App.appInfo.off(AppInfo.ONSHOW, this, this.showState);
  }

  private showState(): void {
    this.drawBtn.gray = isSidebarRewardDrawn();
    if (isSidebarRewardDrawn()) this.drawBtn.text = '已领取';
    else this.drawBtn.text = launchOptions()?.openBySidebar ? '领取' : '去侧边栏';
  }

  private onTap(): void {
    const options = launchOptions();
    if (isSidebarRewardDrawn()) App.tips.toast('已领取');
    else if (options?.openBySidebar) void PlayerNetCmd.ins.drawSmallRoutineReward(SmallRoutineType.DOUYIN_SIDEBAR);
    else if (options) SdkFacade.getModel?.navigateToScene?.();
  }
}
