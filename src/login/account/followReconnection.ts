import type { Follower } from '#framework/core/Listener';
import { AccountModule } from './AccountModule';

/** Redraws a view after a reconnection: a request may have counted though its reply was lost with the line. */
export function followReconnection(view: Follower, redraw: () => void): void {
  view.regViewFun(AccountModule.ins, AccountModule.RE_LOGIN, redraw);
}
