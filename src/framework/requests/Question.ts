import { App } from '../App';
import { ModuleMgr } from '../modules/ModuleMgr';

export type Callback = ((...told: unknown[]) => void) | undefined;

interface Asker {
  onDone: Callback;
  onRefused: Callback;
}

/** How long a try waits for its answer before the next one, in milliseconds. */
const PATIENCE_MS = [5_000, 30_000, 120_000];
/** The longest that a lock usually stays shut. */
const LOCK_MS = 5_000;

/**
 * Something that the client has to know and hears from nowhere else: it is asked again when the server refuses or
 * says nothing. Whoever asks meanwhile begins anew, and the answer is for all who have asked before. New login data
 * end it: the models ask anew then.
 */
export class Question {
  private askers: readonly Asker[] = [];
  private loginCount = 0;

  /** `send` says false when a lock has kept the request back. */
  constructor(private readonly send: (onDone: Callback, onRefused: Callback) => boolean) {}

  /** At most one of the two is called. False: a lock has kept it back, and neither will be. */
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

  /** An answer that comes twice, or after a later one, finds nobody who waits for it. */
  private tell(asker: Asker, how: keyof Asker, told: unknown[]): void {
    const count = this.askers.indexOf(asker) + 1;
    const heard = this.askers.slice(0, count);
    this.askers = this.askers.slice(count);
    for (const each of heard) each[how]?.(...told);
  }
}
