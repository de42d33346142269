import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { TaskModule } from '../../TaskModule';
import { TaskMsg } from '../../TaskMsg';
import { TaskTrunkModule } from '../../trunk/TaskTrunkModule';
import { TaskTrunkMsg } from '../../trunk/TaskTrunkMsg';
import { trunkInOrder } from '../taskOrder';
import { DailyThunkTaskItem } from './DailyThunkTaskItem';

const DailyThunkTaskViewH = bind(CBaseView, { taskList: list(() => DailyThunkTaskItem, { empty: '暂无主线任务' }) });

/** The main line from the current task on, then the tasks that are done. */
@component('DailyThunkTaskView')
export class DailyThunkTaskView extends DailyThunkTaskViewH {
  /** The list is ready this early, as a task may change before `onUpdate`. */
  override onInit(): void {
    this.taskList.renderHandler = (item) => item.show(item.dataSource);
  }

  override regView(): void {
    this.regViewFun(TaskTrunkModule.ins, TaskTrunkMsg.TRUNKTASK_REFENCE, this.refresh);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.refresh);
  }

  onUpdate(): void {
    this.refresh();
    this.taskList.scrollToIndex(0);
  }

  private refresh(): void {
    this.taskList.array = trunkInOrder();
  }
}
