import { goToTask } from '#features/activity/tasks/activityTaskRows';
import { taskRowOf } from '#main/tasks/taskRow';
import { claimStateOf } from '#model/claim/ClaimState';
import type { TaskRowData } from '#model/claim/TaskRow';
import { FundNetCmd } from './FundNetCmd';
import type { FundParser, FundTask } from './FundParser';
import { FundTaskState } from './FundTaskState';

/** For a list of `TaskRow`s. Any row's button claims all that are finished; `leave` closes the list's window. */
export function fundTaskRow(
  fund: FundParser,
  { id, taskId: eventId, rewards }: FundTask,
  leave: () => void,
): TaskRowData {
  const state = fund.getTaskState(id);
  return {
    ...taskRowOf(fund.model, id, eventId),
    text: fund.model.getEventLO(eventId)?.name ?? '',
    state: claimStateOf(state === FundTaskState.FINISHED, state === FundTaskState.DRAWN),
    rewards: rewards?.list,
    onClaim: () => FundNetCmd.ins.drawTask(fund.activityId),
    onGo: () => fund.isOpen() && goToTask(fund.model, eventId, leave),
  };
}
