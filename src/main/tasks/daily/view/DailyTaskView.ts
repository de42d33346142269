import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { TaskModule } from '../../TaskModule';
import { TaskMsg } from '../../TaskMsg';
import { DailyMgr } from '../DailyMgr';
import { DailyModule } from '../DailyModule';
import { DailyMsg } from '../DailyMsg';
import { tasksInOrder } from '../taskOrder';
import { DailyScoreBar } from './DailyScoreBar';
import { DailyTaskItem } from './DailyTaskItem';

const DailyTaskViewH = bind(CBaseView, {
  progressView: view(() => DailyScoreBar),
  taskList: list(() => DailyTaskItem, { empty: '暂无任务，提升等级可开启更多' }),
});

/** The tasks of the day or the week, below their bar of activity points. */
@component('DailyTaskView')
export class DailyTaskView extends DailyTaskViewH {
  /** The UI id of this tab. */
  private kind = '';

  /** The list is ready this early, as a task may change before `onUpdate`. */
  override onInit(): void {
    this.taskList.renderHandler = (item) => item.show(this.kind);
  }

  override regView(): void {
    this.regViewFun(DailyModule.ins, [DailyMsg.GET_DAILY_INFO, DailyMsg.GET_ACTIVE_REWARD], this.refresh);
    this.regViewFun(DailyModule.ins, DailyMsg.GET_REWARD, this.onRewardDrawn);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.refreshTasks);
  }

  onUpdate(kind: string): void {
    this.kind = kind;
    this.refresh();
    this.taskList.scrollToIndex(0);
  }

  private onRewardDrawn(): void {
    this.refresh();
    this.progressView.playEffect();
  }

  private refresh(): void {
    this.refreshTasks();
    this.progressView.upView(this.kind);
  }

  private refreshTasks(): void {
    const model = DailyMgr.ins.tasksOf(this.kind);
    this.taskList.array = model ? tasksInOrder(model) : [];
  }
}
