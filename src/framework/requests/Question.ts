import { App } from '../App';
import { ModuleMgr } from '../modules/ModuleMgr';

export type Callback = ((...told: unknown[]) => void) | undefined;

interface Asker {
  onDone: Callback;
  onRefused: Callback;
}

/** How long each try waits for its answer, in milliseconds. */
const PATIENCE_MS = [5_000, 30_000, 120_000];
/** A lock is rarely shut for longer than this, so the next try follows after it. */
const LOCK_MS = 5_000;

/**
 * A question for data that the client needs and that no push brings. It is repeated when the server refuses or doesn't
 * answer. A new caller restarts the tries, and an answer counts for all who had asked before its request. It ends with
 * new login data, as the models then ask anew.
 */
export class Question {
  private askers: readonly Asker[] = [];
  private loginCount = 0;

  /** `send` returns false when a lock has stopped the request. */
  constructor(private readonly send: (onDone: Callback, onRefused: Callback) => boolean) {}

  /** At most one of the callbacks is called, and none if this returns false because a lock has stopped the request. */
  ask(onDone: Callback, onRefused: Callback): boolean {
    const before = this.isOpen ? this.askers : [];
    this.loginCount = ModuleMgr.ins.loginCount;
    this.askers = [...before, { onDone, onRefused }];
    if (this.tryOnce(0)) return true;
    this.askers = before;
    return false;
  }

  private get isOpen(): boolean {
    return this.askers.length > 0 && this.loginCount === ModuleMgr.ins.loginCount;
  }

  private tryOnce(tries: number): boolean {
    const asker = this.askers.at(-1) as Asker;
    const patience = PATIENCE_MS[tries];
    const onDone = (...told: unknown[]) => this.tell(asker, 'onDone', told);
    const onRefused = (...told: unknown[]) => this.tell(asker, 'onRefused', told);
    if (!this.send(onDone, patience ? undefined : onRefused)) return false;
    if (patience) App.timer.once(patience, this, this.tryAgain, [tries + 1]);
    return true;
  }

  private tryAgain(tries: number): void {
    if (this.isOpen && !this.tryOnce(tries)) App.timer.once(LOCK_MS, this, this.tryAgain, [tries]);
  }

  /** Calls back everyone who had asked by then. After that, a second or older answer finds no caller left. */
  private tell(asker: Asker, how: keyof Asker, told: unknown[]): void {
    const count = this.askers.indexOf(asker) + 1;
    const heard = this.askers.slice(0, count);
    this.askers = this.askers.slice(count);
    for (const each of heard) each[how]?.(...told);
  }
}
