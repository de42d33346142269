import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { openSelector } from '#ui/openSelector';
import { FundModule } from '../FundModule';
import { FundMsg } from '../FundMsg';
import { FUND_TABS } from '../fundTabOf';
import { FundView } from './fundTabs';

/** The funds that go with the player's progress, one a tab. It opens on the one whose UI id it is given. */
@component('FundWin')
export class FundWin extends tabbedWindow(1120) {
  override autodestroy = false;

  override regView(): void {
    this.regViewFun(FundModule.ins, FundMsg.NEXT_FUND, () => this.onRefresh());
  }

  override onRefresh(param?: unknown): void {
    const uiId = openSelector(param, '');
    const tabs = FUND_TABS.map((tab) => new TabData(tab, FundView, [tab]))
      .filter((tab) => MainUIMgr.ins.checkFun(tab.uiId))
      .sort((a, b) => (a.uiLo?.sort ?? 0) - (b.uiLo?.sort ?? 0));
    const index = tabs.findIndex((tab) => tab.uiId === uiId);
    this.comView.setData(tabs, Math.max(0, index));
  }
}
