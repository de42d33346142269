import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { DAY_MS } from '#framework/core/durations';
import { TimerMgr } from '#framework/time/TimerMgr';
import { MissionTaskInfoConfigLO } from '#tables/tasks/MissionTaskInfoConfigLO';
import { TaskModule } from '../../TaskModule';
import { TaskMsg } from '../../TaskMsg';
import { MissionModule } from '../MissionModule';
import { MissionMsg } from '../MissionMsg';
import { MissionWinH } from './MissionWin.h';

/** The window shows the time left only if it is less than this. */
const NO_HURRY_MS = 7 * DAY_MS;

/** The tasks of the running mission, its rewards and the time that is left. */
@component('MissionWin')
export class MissionWin extends MissionWinH {
  override regView(): void {
    this.regViewFun(MissionModule.ins, MissionMsg.GET_INFO, this.onRefresh);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.showTasks);
  }

  override onRefresh(): void {
    const { missionTaskId, endTime } = MissionModule.ins;
    if (missionTaskId === -1) return;
    this.showTasks();
    const mission = MissionTaskInfoConfigLO.get(missionTaskId);
    if (!mission) App.log.error(`${missionTaskId}任务ID不存在`);
    this.rewardBox.array = mission?.rewardList?.parserList;
    const leftMs = endTime - TimerMgr.time;
    if (leftMs > 0 && leftMs < NO_HURRY_MS) this.timeTF.set(endTime, () => this.closeSelf());
    else this.timeTF.stop();
  }

  private showTasks(): void {
    const model = MissionModule.ins;
    if (model.info) this.taskList.array = model.getTasks(model.missionTaskId);
  }
}
