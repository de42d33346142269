import { type ConditionParsers, conditionParser, told } from '#model/condition/ConditionParser';
import { PlayerModule } from '#model/player/PlayerModule';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { BoundaryModule } from '../realm/BoundaryModule';
import { TaskTrunkModule, type TrunkTaskRow } from './TaskTrunkModule';
import { TaskTrunkMsg } from './TaskTrunkMsg';

const trunk = () => TaskTrunkModule.ins;

function currentRow(): TrunkTaskRow | undefined {
  const { taskVo } = trunk();
  return taskVo ? TaskTrunkConfigLO.get(taskVo.moduleId) : (trunk().getNotDrawFirstTask() ?? undefined);
}

/** The number of main-line tasks to finish until the target is done; 0 when it is. */
function tasksLeft(target: TrunkTaskRow, current: TrunkTaskRow): number {
  const isAhead = target.sort > 0 && current.sort >= 0 && target.sort >= current.sort;
  return isAhead ? target.sort - current.sort + 1 : 0;
}

const leftText = (count: number) => `还需完成${count}个主线任务解锁`;

/** The task that measures the player's progress. If there is no current one, an advanced player's last task counts. */
function measuredRow(): TrunkTaskRow | undefined {
  const row = currentRow();
  if (row || PlayerModule.ins.level < 5 || BoundaryModule.ins.current < 2) return row;
  const last = trunk().lastFinishTaskInfo?.taskId;
  return last ? TaskTrunkConfigLO.get(last) : undefined;
}

function obstacle(content: string): string | undefined {
  const target = TaskTrunkConfigLO.get(content);
  if (!target) return `完成${content}后解锁`;
  const current = measuredRow();
  if (!current) return '任务未完成~';
  const left = tasksLeft(target, current);
  return left > 0 ? leftText(left) : undefined;
}

export const trunkConditions: ConditionParsers = {
  /** Met when this main-line task is done. */
  TASK: conditionParser({
    passes: (content) => obstacle(content) === undefined,
    tip: obstacle,
    desc(content) {
      const target = TaskTrunkConfigLO.get(content);
      if (!target) return `完成${content}后解锁`;
      const current = currentRow();
      const left = current ? tasksLeft(target, current) : 0;
      return left > 0 ? leftText(left) : '';
    },
    value: () => [0, 1],
    events: told(trunk, TaskTrunkMsg.TRUNKTASK_REFENCE),
  }),
};
