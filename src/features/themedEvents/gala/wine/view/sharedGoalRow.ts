import { ClaimState } from '#model/claim/ClaimState';
import type { TaskRowData } from '#model/claim/TaskRow';
import type { ItemWishParser, SharedGoal } from '../ItemWishParser';

/** A goal of all players, for a `TaskRow`. */
export function sharedGoalRow(
  { shared }: ItemWishParser,
  goal: SharedGoal,
  onClaim: () => void,
  onGo?: () => void,
): TaskRowData {
  const state = shared.stateOf(goal);
  return {
    text: goal.serverAchName,
    progress: state === ClaimState.UNREACHED ? shared.value : goal.num,
    total: goal.num,
    rewards: goal.rewards?.list,
    state,
    onClaim,
    onGo,
  };
}
