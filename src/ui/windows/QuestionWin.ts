import { App } from '#framework/App';
import { CBaseWin } from '../base/CBaseWin';

export type Answer = (() => void) | null | undefined;

/** The player can't have read a question before this time. */
const READ_MS = 250;

/**
 * Base of windows that ask the player. All questions share one window, and an answer may open the next question. So it
 * can be filled again while it is opening, and closes at once.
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

  /** Called when the player can see the question. */
  protected beginReading(): void {
    this.askedAt = App.timer.currTimer;
  }

  /** True if a tap must not count yet, as it is the second of the two taps that have opened the question. */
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
