import { component } from '#engine/scene/ClassRegistry';
import { ClaimState } from '#model/claim/ClaimState';
import { TaskRow } from '#model/claim/TaskRow';
import { Look } from '#ui/layout/look';
import { TaskNetCmd } from '../../TaskNetCmd';
import { taskRowOf } from '../../taskRow';
import { TaskTrunkModule, type TrunkTaskRow } from '../../trunk/TaskTrunkModule';
import { trunkAnchorSort } from '../taskOrder';

/** A task of the main line. */
@component('DailyThunkTaskItem')
export class DailyThunkTaskItem extends TaskRow {
  declare dataSource: TrunkTaskRow;

  show({ id, eventId, sort, rewards }: TrunkTaskRow): void {
    const trunk = TaskTrunkModule.ins;
    const task = taskRowOf(trunk, id, eventId);
    const isBehind = sort < trunkAnchorSort() && task.state !== ClaimState.CLAIMABLE;
    const isCurrent = trunk.taskVo?.moduleId === id;
    this.setData({
      ...task,
      state: isBehind ? ClaimState.CLAIMED : task.state,
      rewards: rewards?.parserList,
      onClaim: () => TaskNetCmd.ins.drawTaskReward(id),
    });
    this.waitTF.text = isCurrent ? '进行中' : '未开启';
    this.waitTF.fontColor = isCurrent ? Look.jade : Look.fadedInk;
  }
}
