import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { MonthCardsView } from '#features/monthlyCard/view/MonthCardsView';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { CBaseView } from '#ui/base/CBaseView';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { bind } from '#ui/layout/bind';
import { scroll, view } from '#ui/layout/pieces';
import { AccumulateChargeListView } from './accumulate/AccumulateChargeListView';
import { ContinuousChargeScene } from './continuous/ContinuousChargeScene';

/** The monthly cards as a tab. */
@component('ChargeCardTab')
class ChargeCardTab extends bind(
  CBaseView,
  { cardPanel: scroll({}, { cardsView: view(() => MonthCardsView) }) },
  { w: 560, h: 892 },
) {}

/** The monthly cards, the continuous charge and the accumulated charges. */
@component('MonthCardActivityWin')
export class MonthCardActivityWin extends tabbedWindow(1120) {
  override regView(): void {
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivitySingleAdd, this.showTabs);
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivitySingleRemove, this.showTabs);
  }

  override onShow(): void {
    this.showTabs();
  }

  /** The selected tab stays while it is open: activities of all kinds come and go. */
  private showTabs(): void {
    const tabs = [
      new TabData(UiId.CHARGE_CARD, ChargeCardTab),
      new TabData(UiId.CONTINUOUS_CHARGE, ContinuousChargeScene, [UiId.CONTINUOUS_CHARGE]),
      new TabData(UiId.ACCUMULATE_CHARGE_LIST, AccumulateChargeListView, [UiId.ACCUMULATE_CHARGE_LIST]),
    ].filter(({ uiId }) => MainUIMgr.ins.checkFun(uiId));
    const current = this.comView.getCurTabData();
    const index = tabs.findIndex(({ uiId }) => uiId === current?.uiId);
    if (current && index < 0) TouchInput.ins.dropTapsUntilSeen();
    this.comView.setData(tabs, Math.max(0, index));
  }
}
