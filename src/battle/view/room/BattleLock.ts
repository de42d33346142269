import { RequestLock } from '#framework/requests/RequestLock';
import { BattleRoomMgr } from './BattleRoomMgr';

/** Longer than a slow reply: an attack that the server has counted must not be sent again. */
const TIMEOUT_MS = 10_000;

/**
 * Lets a mode fight one battle at a time. All its requests that begin a battle or pay for one share one: while a
 * battle of its kind runs they stay behind, and the battle comes back from the background.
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

  /** In a reply's handler: the battle comes by a push, which releases the lock. It may have come before the reply. */
  awaitPush(): void {
    if (!BattleRoomMgr.ins.isRunning(this.battleType)) this.hold();
  }
}
