import type { Follower } from '#framework/core/Listener';
import { ActivityModule } from './ActivityModule';
import { ActivityMsg } from './ActivityMsg';

/** A draw, an operation and a new activity are followed by the main change. */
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
