import { RequestLock } from '#framework/requests/RequestLock';
import { BattleRoomMgr } from './BattleRoomMgr';

/** Longer than a slow reply, as an attack that the server has counted must not be sent again. */
const TIMEOUT_MS = 10_000;

/**
 * Allows a mode only one battle at a time. All its requests that start or pay for a battle share one lock: while a
 * battle of its kind runs, none is sent, and the battle is shown again instead.
 */
export class BattleLock extends RequestLock {
  constructor(private readonly battleType: string) {
    super({ timeoutMs: TIMEOUT_MS });
  }

  override take(): (() => void) | null {
    if (!BattleRoomMgr.ins.isRunning(this.battleType)) return super.take();
    BattleRoomMgr.ins.show(this.battleType);
    return null;
  }

  /** Called in a reply's handler if a push starts the battle, which releases the lock. The push may have come first. */
  awaitPush(): void {
    if (!BattleRoomMgr.ins.isRunning(this.battleType)) this.hold();
  }
}
