import { TimerMgr } from '#framework/TimerMgr';
import type { Expiries } from '../../player/PlayerRecord';

/** Dress items whose time is not over. */
export function ownedCount(items: Expiries): number {
  return Object.values(items).filter((expiry) => expiry < 0 || expiry > TimerMgr.time).length;
}
