import { ClaimState } from '#model/claim/ClaimState';
import type { TaskRowData } from '#model/claim/TaskRow';
import type { TaskId } from './records';
import type { TaskBaseModel } from './TaskBaseModel';
import { TaskState } from './TaskState';

const CLAIM_STATES: Readonly<Record<TaskState, ClaimState>> = {
  [TaskState.NOT_STARTED]: ClaimState.LOCKED,
  [TaskState.IN_PROGRESS]: ClaimState.UNREACHED,
  [TaskState.FINISH]: ClaimState.CLAIMABLE,
  [TaskState.END]: ClaimState.CLAIMED,
};

/** The part of a `TaskRow` that depends on the task. The list adds rewards and the handlers of the buttons. */
export function taskRowOf(
  model: TaskBaseModel,
  id: TaskId,
  eventId: number,
): Pick<TaskRowData, 'text' | 'progress' | 'total' | 'state'> {
  return {
    text: model.getEventLO(eventId)?.description ?? '',
    progress: model.getTaskProgress(id, eventId),
    total: model.getTaskTotal(eventId),
    state: CLAIM_STATES[model.getTaskState(id)],
  };
}
