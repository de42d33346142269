import { App } from '../App';
import { ModuleMgr } from '../modules/ModuleMgr';

export interface RequestLockOptions {
  /** After this time without a reply, the next request can be sent. */
  timeoutMs?: number;
  /** The toast for a request that the lock has stopped. Without it the player isn't told. */
  busyText?: string;
  /**
   * Set it when the reply changes what is under the finger, such as to the button's next step or the list's next row.
   * The lock then stays shut until the player can have seen that, so that a quick second tap does nothing.
   */
  changesButton?: boolean;
}

const TIMEOUT_MS = 5000;
/** No player reads a changed button and decides to press it within this time. */
const SEEN_MS = 300;

/**
 * Lets only one request of a kind be on its way, so that two quick taps pay once. It opens before the reply's handler
 * runs, after a time-out, and with new login data, so it never stays shut.
 */
export class RequestLock {
  #opensAt = 0;
  #loginCount = 0;
  /** Number of the present holder. One whose time has run out can't open the lock of the next. */
  #turn = 0;

  constructor(private readonly options: RequestLockOptions = {}) {}

  get isLocked(): boolean {
    return App.timer.currTimer < this.#opensAt && this.#loginCount === ModuleMgr.ins.loginCount;
  }

  /** Shuts the lock and returns the function that opens it. If it is shut already, shows the toast and returns null. */
  take(): (() => void) | null {
    if (!this.isLocked) return this.hold();
    if (this.options.busyText) App.tips.toast(this.options.busyText);
    return null;
  }

  /** For a reply's handler: keeps the lock shut until an effect or a battle has ended, but at most for `timeoutMs`. */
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

  /** Like `changesButton`, for a single reply or a push. If a request is on its way, the lock stays shut for that. */
  holdUntilSeen(): void {
    if (!this.isLocked || this.#opensAt < App.timer.currTimer + SEEN_MS) this.hold(SEEN_MS);
  }

  /** Opens the lock, whatever has shut it. */
  release(): void {
    this.#opensAt = 0;
  }
}
