import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { NestGiftModule } from '../NestGiftModule';
import { PeriodGiftDailyView } from './PeriodGiftDailyView';

const ActivityGroupWinH = bind(CBaseWin, { comView: view(() => CommonFramView, { h: 1080 }) }, { frame: 'none' });

/** Every group of gifts as a tab. It opens on the group whose UI id it is given. */
@component('ActivityGroupWin')
export class ActivityGroupWin extends ActivityGroupWinH {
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
