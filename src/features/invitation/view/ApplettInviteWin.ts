import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { stack, tabs, view } from '#ui/layout/pieces';
import { FissionMgr } from '../FissionMgr';
import { FissionModule } from '../FissionModule';
import { FissionMsg } from '../FissionMsg';
import { InviteTab } from '../kinds';
import { AppletInviteOtherView } from './AppletInviteOtherView';
import { ApplettInviteFirstView } from './ApplettInviteFirstView';

const HELP_ID = 'FISSION_INVITEN_HELP';

const ApplettInviteWinH = bind(CBaseWin, {
  headView: windowHead(UiId.FISSION_INVITE),
  bannerView: view(() => ActivityBanner),
  tabList: tabs(['首次邀请', '每日邀请', '好友升级']),
  contentBox: stack(
    {},
    { firstView: view(() => ApplettInviteFirstView), otherView: view(() => AppletInviteOtherView) },
  ),
});

/** Invitations and their rewards, in three tabs. */
@component('ApplettInviteWin')
export class ApplettInviteWin extends ApplettInviteWinH {
  override regView(): void {
    this.regViewFun(
      FissionMgr.ins,
      [FissionMsg.FISSION_INVITE_UPDATE, FissionMsg.FISSION_INVITE_INFORMATION_UPDATE],
      this.showTab,
    );
  }

  override onShow(): void {
    this.bannerView.show({ title: '广邀豪杰', slogan: '结伴同行，江湖不远', color: 'orange', emblem: 'three-friends' });
    this.tabList.selectIndex = InviteTab.FIRST;
    this.tabList.selectHandler = () => this.showTab();
    this.showTab();
  }

  private showTab(): void {
    const tab: InviteTab = this.tabList.selectIndex;
    const model = FissionModule.ins;
    this.tabList.redDots = [model.firstRedPoint(), model.dailyRedPoint(), model.accRedPoint()];
    this.headView.setHelpId(tab !== InviteTab.FRIENDS && HelpConfigLO.has(HELP_ID) ? HELP_ID : undefined);
    this.firstView.visible = tab === InviteTab.FIRST;
    this.otherView.visible = tab !== InviteTab.FIRST;
    if (tab === InviteTab.FIRST) this.firstView.updateView();
    else this.otherView.setData(tab);
  }
}
