import { component } from '#engine/scene/ClassRegistry';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { NestGiftModule } from '../NestGiftModule';
import { PeriodGiftDailyView } from './PeriodGiftDailyView';
import { PeriodGiftMoonView, PeriodGiftWeekView } from './periodViews';

const isLit = (tab: TabData) => RedPointMgr.ins.getRedPointVod(tab.redPointName).checkLight();

/** The gifts of the day, the week and the month. It opens on the tab that was left; at first on one that is lit. */
@component('PeriodGiftWin')
export class PeriodGiftWin extends tabbedWindow(1080) {
  private current: string | undefined;

  override onShow(): void {
    const group = NestGiftModule.ins.getActivityGroupByUIID(UiId.PERIOD_GIFT_DAILY);
    const tabs = [
      ...(group ? [new TabData(UiId.PERIOD_GIFT_DAILY, PeriodGiftDailyView, [group])] : []),
      new TabData(UiId.PERIOD_GIFT_WEEK, PeriodGiftWeekView),
      new TabData(UiId.PERIOD_GIFT_MOON, PeriodGiftMoonView),
    ].filter((tab) => tab.uiLo && tab.checkCanSelect());
    const index = tabs.findIndex((tab) => (this.current ? tab.uiId === this.current : isLit(tab)));
    this.comView.setSelectHandler((selected) => {
      this.current = tabs[selected]?.uiId;
    });
    this.comView.setData(tabs, Math.max(0, index));
  }
}
