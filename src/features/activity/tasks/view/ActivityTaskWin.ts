import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { TaskRow, type TaskRowData } from '#model/claim/TaskRow';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { ActivityModule } from '../../ActivityModule';
import { watchActivities } from '../../watchActivities';
import { ActivityTaskParser } from '../ActivityTaskParser';
import { activityTaskRows } from '../activityTaskRows';

const ActivityTaskWinH = bind(CBaseWin, { headView: windowHead(), taskList: list(() => TaskRow, { h: 744 }) });

/** The tasks that an event has beside it. It is opened for a UI id: `regOpenView(uiId, ActivityTaskWin, undefined, uiId)`. */
@component('ActivityTaskWin')
export class ActivityTaskWin extends ActivityTaskWinH {
  private uiId = '';

  override regView(): void {
    watchActivities(this, this.redraw);
    this.regViewFun(TaskModule.ins, [TaskMsg.TASK_REFENCE, TaskMsg.TASK_FINISH], this.redraw);
  }

  override onShow(param?: unknown): void {
    this.uiId = openSelector(param, '');
    this.headView.setData(this.uiId);
    this.redraw();
    this.taskList.scrollTo(0);
  }

  private redraw(): void {
    const parser = ActivityModule.ins.getActivityByUiId(this.uiId, ActivityTaskParser);
    if (parser?.isOpen()) {
      this.taskList.array = this.rowsOf(parser);
      this.showState(parser);
      return;
    }
    App.tips.toast('活动已结束');
    this.unRegView();
    this.timer.frameOnce(1, this, this.closeSelf);
  }

  protected rowsOf(parser: ActivityTaskParser): TaskRowData[] {
    return activityTaskRows(parser, () => this.closeSelf());
  }

  /** For windows that also say how far the event has come. */
  protected showState(_parser: ActivityTaskParser): void {}
}
