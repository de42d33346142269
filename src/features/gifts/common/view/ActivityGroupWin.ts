import { component } from '#engine/scene/ClassRegistry';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { openSelector } from '#ui/openSelector';
import { NestGiftModule } from '../NestGiftModule';
import { PeriodGiftDailyView } from './PeriodGiftDailyView';

/** Every group of gifts as a tab. It opens on the group whose UI id it is given. */
@component('ActivityGroupWin')
export class ActivityGroupWin extends tabbedWindow(1080) {
  override onRefresh(param?: unknown): void {
    const uiId = openSelector(param, '');
    const tabs = NestGiftModule.ins
      .getAllActivityGroup()
      .map((group) => new TabData(group.uiid, PeriodGiftDailyView, [group]))
      .filter((tab) => tab.uiLo && tab.checkIsShow());
    const index = tabs.findIndex((tab) => tab.uiId === uiId);
    this.comView.setData(tabs, Math.max(0, index));
  }
}
