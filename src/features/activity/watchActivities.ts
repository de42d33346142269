import type { Follower } from '#framework/core/Listener';
import { ActivityModule } from './ActivityModule';
import { ActivityMsg } from './ActivityMsg';

/** Draws, operations and new activities aren't among them: `OnRefreshActivityMain` follows each of those. */
export const ACTIVITY_CHANGES = [
  ActivityMsg.OnRefreshActivityMain,
  ActivityMsg.OnRefreshActivitySingleRemove,
  ActivityMsg.OnRefreshActivityBuyGood,
  ActivityMsg.OnZeroRefreshActivity,
];

/** For a view's `regView`: calls its method when an activity has come, changed or gone, after a purchase, and at midnight. */
export function watchActivities(view: Follower, redraw: () => void): void {
  view.regViewFun(ActivityModule.ins, ACTIVITY_CHANGES, redraw);
}
