import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { App } from '#framework/App';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { RebornPalaceBaseConfigLO } from '#tables/rebornPalace/RebornPalaceBaseConfigLO';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { openSelector } from '#ui/openSelector';
import { RebornPalaceGiftView } from './RebornPalaceGiftView';
import { RebornPalaceTaskView } from './RebornPalaceTaskView';

/** One palace, by its activity, and its gifts. It opens on the first tab that has something to take. */
@component('RebornPalaceWin')
export class RebornPalaceWin extends tabbedWindow(1120) {
  override onShow(param?: unknown): void {
    const activityId = openSelector(param, 0);
    const clientType = ActivityTypeConfigLO.get(activityId)?.clientType ?? '';
    const box = StorageBoxMgr.ins.getParent(clientType);
    if (!box) {
      App.log.error(`轮回殿的页签：${clientType} 必须有一个父级`);
      return;
    }
    const giftActivityId = RebornPalaceBaseConfigLO.get(activityId)?.giftActivityId ?? 0;
    const tabs = [...tabOf(activityId, RebornPalaceTaskView), ...tabOf(giftActivityId, RebornPalaceGiftView)];
    const lit = tabs.findIndex(({ redPointName }) => RedPointMgr.ins.getRedPointVod(redPointName).checkLight());
    // The title is the box's, whatever tab is selected.
    this.comView.setSelectHandler(() => this.comView.contentView.setData(box));
    this.comView.setData(tabs, Math.max(0, lit));
  }
}

function tabOf(activityId: number, viewCls: TabData['viewCls']): TabData[] {
  const parser = ActivityModule.ins.getActivityVoById(activityId);
  return parser?.isOpen() ? [new TabData(parser.clientType, viewCls, [activityId])] : [];
}
