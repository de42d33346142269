import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { openSelector } from '#ui/openSelector';
import { DailyTaskCalendarView } from './DailyTaskCalendarView';
import { DailyTaskView } from './DailyTaskView';
import { DailyThunkTaskView } from './DailyThunkTaskView';

/** The tasks of today, of the week and of the main line, and the calendar. Opens on the tab with the given UI id. */
@component('DailyTaskWin')
export class DailyTaskWin extends tabbedWindow(1040) {
  static readonly DAILY_TASK = UiId.DAILY_TASK;
  static readonly WEEKLY_TASK = UiId.WEEKLY_TASK;

  override onRefresh(uiId?: unknown): void {
    const tabs = [
      new TabData(UiId.DAILY_TASK, DailyTaskView, [DailyTaskWin.DAILY_TASK]),
      new TabData(UiId.WEEKLY_TASK, DailyTaskView, [DailyTaskWin.WEEKLY_TASK]),
      new TabData(UiId.DAILY_THUNK, DailyThunkTaskView),
      new TabData(UiId.DAILY_CALENDAR, DailyTaskCalendarView),
    ];
    const index = tabs.findIndex((tab) => tab.uiId === openSelector(uiId, ''));
    this.comView.setData(tabs, Math.max(0, index));
  }
}
