import { App } from '../App';
import { ModuleMgr } from '../modules/ModuleMgr';

export interface RequestLockOptions {
  /** After this long without a reply the next request may go. */
  timeoutMs?: number;
  /** The toast for a request that has to stay behind; without it nothing is said. */
  busyText?: string;
  /**
   * The answer puts something else under the finger: another step of the same button, the next row of a list. It stays
   * shut until the player can have seen that, so the second of two quick taps does nothing.
   */
  changesButton?: boolean;
}

const TIMEOUT_MS = 5000;
/** Nobody reads what an answer has put under the finger, and decides, in less time. */
const SEEN_MS = 300;

/**
 * Lets one request of a kind be on its way at a time, so that two quick taps pay once. It opens again
 * before the reply's handler runs, after its time-out, and with new login data: it never stays shut.
 */
export class RequestLock {
  #opensAt = 0;
  #loginCount = 0;
  /** Counts the holders: one whose time ran out can't open the lock of the next. */
  #turn = 0;

  constructor(private readonly options: RequestLockOptions = {}) {}

  get isLocked(): boolean {
    return App.timer.currTimer < this.#opensAt && this.#loginCount === ModuleMgr.ins.loginCount;
  }

  /** Shuts the lock and gives the function that opens it; null, and the toast, while somebody else has it. */
  take(): (() => void) | null {
    if (!this.isLocked) return this.hold();
    if (this.options.busyText) App.tips.toast(this.options.busyText);
    return null;
  }

  /** In a reply's handler: keeps it shut until an effect or a battle has ended, at most `timeoutMs`. */
  hold(timeoutMs = this.options.timeoutMs ?? TIMEOUT_MS): () => void {
    const turn = ++this.#turn;
    this.#opensAt = App.timer.currTimer + timeoutMs;
    this.#loginCount = ModuleMgr.ins.loginCount;
    return () => {
      if (turn !== this.#turn) return;
      this.#turn++;
      this.#opensAt = this.options.changesButton ? App.timer.currTimer + SEEN_MS : 0;
    };
  }

  /** As `changesButton`, for one answer of several, or for a push. A request that is on its way keeps it shut for longer. */
  holdUntilSeen(): void {
    if (!this.isLocked || this.#opensAt < App.timer.currTimer + SEEN_MS) this.hold(SEEN_MS);
  }

  /** Opens it, whoever has it. */
  release(): void {
    this.#opensAt = 0;
  }
}
