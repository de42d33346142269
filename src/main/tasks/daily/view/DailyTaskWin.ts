import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { DailyTaskCalendarView } from './DailyTaskCalendarView';
import { DailyTaskView } from './DailyTaskView';
import { DailyThunkTaskView } from './DailyThunkTaskView';

/** What there is to do today, this week and along the main line, and what is on when. */
@component('DailyTaskWin')
export class DailyTaskWin extends tabbedWindow(1040) {
  static readonly DAILY_TASK = UiId.DAILY_TASK;
  static readonly WEEKLY_TASK = UiId.WEEKLY_TASK;

  override onShow(): void {
    this.comView.setData([
      new TabData(UiId.DAILY_TASK, DailyTaskView, [DailyTaskWin.DAILY_TASK]),
      new TabData(UiId.WEEKLY_TASK, DailyTaskView, [DailyTaskWin.WEEKLY_TASK]),
      new TabData(UiId.DAILY_THUNK, DailyThunkTaskView),
      new TabData(UiId.DAILY_CALENDAR, DailyTaskCalendarView),
    ]);
  }
}
