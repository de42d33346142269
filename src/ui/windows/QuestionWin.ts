import { App } from '#framework/App';
import { CBaseWin } from '../base/CBaseWin';

export type Answer = (() => void) | null | undefined;

/** Nobody has read a question sooner. */
const READ_MS = 250;

/**
 * Base of the windows that ask the player. One window serves all questions, and the next one may be asked by the
 * answer to the last: so it is asked anew while it still grows, and leaves at once.
 */
export class QuestionWin extends CBaseWin {
  override refreshesOnEntry = true;
  private askedAt = 0;

  override onOpen(): void {
    this.beginReading();
  }

  override closeStartAnima(done: () => void): void {
    this.anim = false;
    super.closeStartAnima(done);
    this.anim = true;
  }

  /** From now on the player can see what is asked. */
  protected beginReading(): void {
    this.askedAt = App.timer.currTimer;
  }

  /** A tap now is the second of the two that asked it: it mustn't agree to what nobody has read. */
  protected get isUnread(): boolean {
    return App.timer.currTimer < this.askedAt + READ_MS;
  }

  /** Runs the handler of an answer and closes the window, unless the handler has asked the next question. */
  protected answer(run: Answer, closes = true): void {
    const close = this.closer();
    try {
      run?.();
    } finally {
      if (closes) close();
    }
  }
}
