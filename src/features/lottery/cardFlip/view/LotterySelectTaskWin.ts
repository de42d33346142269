import { component } from '#engine/scene/ClassRegistry';
import { ActivityTaskParser } from '#features/activity/tasks/ActivityTaskParser';
import { activityTaskRows } from '#features/activity/tasks/activityTaskRows';
import { watchActivities } from '#features/activity/watchActivities';
import { UiId } from '#framework/UiId';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { TaskRow } from '#model/claim/TaskRow';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { openActivity } from '../../common/openActivity';

const CLOSE_DELAY_MS = 100;

const LotterySelectTaskWinH = bind(CBaseWin, {
  headView: windowHead(UiId.LOTTERY_SELECT_TASK),
  taskList: list(() => TaskRow, { h: 744 }),
});

/** The tasks that earn the means to flip cards. */
@component('LotterySelectTaskWin')
export class LotterySelectTaskWin extends LotterySelectTaskWinH {
  override regView(): void {
    watchActivities(this, this.redraw);
    this.regViewFun(TaskModule.ins, [TaskMsg.TASK_REFENCE, TaskMsg.TASK_FINISH], this.redraw);
  }

  override onShow(): void {
    this.redraw();
    this.taskList.scrollTo(0);
  }

  private redraw(): void {
    const parser = openActivity(UiId.LOTTERY_SELECT_TASK, ActivityTaskParser);
    if (parser) this.taskList.array = activityTaskRows(parser, () => this.closeSelf());
    else this.timer.once(CLOSE_DELAY_MS, this, this.closeSelf);
  }
}
