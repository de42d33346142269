import { followReconnection } from '#login/account/followReconnection';
import type { CBaseGameUI } from '#ui/base/CBaseGameUI';

const FRESH_MS = 30_000;

/** To be called in `regView` by a view with places: others fight for these meanwhile, and a reply may be lost. */
export function followPlaces(view: CBaseGameUI, askAgain: () => void): void {
  followReconnection(view, askAgain);
  view.timer.loop(FRESH_MS, view, () => view.visible && askAgain.call(view));
}
