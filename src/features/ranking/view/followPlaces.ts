import { followReconnection } from '#login/account/followReconnection';
import type { CBaseGameUI } from '#ui/base/CBaseGameUI';

const FRESH_MS = 30_000;

/** For the `regView` of a view that shows places: others fight for them while it is open, and a reply may be lost. */
export function followPlaces(view: CBaseGameUI, askAgain: () => void): void {
  followReconnection(view, askAgain);
  view.timer.loop(FRESH_MS, view, () => view.visible && askAgain.call(view));
}
