import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { TaskState } from '../TaskState';
import { TaskTrunkModule, type TrunkTaskRow } from '../trunk/TaskTrunkModule';
import type { ScoreTaskModule, ScoreTaskRow } from './ScoreTaskModule';

const MOST_UPCOMING = 10;
const RANKS: Readonly<Record<TaskState, number>> = {
  [TaskState.FINISH]: 0,
  [TaskState.IN_PROGRESS]: 1,
  [TaskState.NOT_STARTED]: 1,
  [TaskState.END]: 2,
};

/** Tasks whose reward can be drawn come first, drawn ones last. */
export function tasksInOrder(model: ScoreTaskModule): ScoreTaskRow[] {
  return model.showTaskLos.sort((a, b) => RANKS[model.getTaskState(a.id)] - RANKS[model.getTaskState(b.id)]);
}

/** Main-line tasks with a lower `sort` than this are done. */
export function trunkAnchorSort(): number {
  const trunk = TaskTrunkModule.ins;
  return (trunk.getCurrTrunkTaskLo() ?? trunk.currFinishTask)?.sort ?? Number.POSITIVE_INFINITY;
}

/** The next tasks of the main line, then those that are done. Tasks without rewards are left out. */
export function trunkInOrder(): TrunkTaskRow[] {
  const anchor = trunkAnchorSort();
  const upcoming: TrunkTaskRow[] = [];
  const done: TrunkTaskRow[] = [];
  for (const row of TaskTrunkConfigLO.getAll()) {
    if (!row.rewards) continue;
    if (row.sort < anchor) done.push(row);
    else if (upcoming.length < MOST_UPCOMING) upcoming.push(row);
    else break;
  }
  return [...upcoming, ...done];
}
