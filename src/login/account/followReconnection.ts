import type { Follower } from '#framework/core/Listener';
import { AccountModule } from './AccountModule';

/** For a view that redraws only after replies: one that was lost with the line may have counted all the same. */
export function followReconnection(view: Follower, redraw: () => void): void {
  view.regViewFun(AccountModule.ins, AccountModule.RE_LOGIN, redraw);
}
