import { App } from '#framework/App';

const BUSY_MS = 3866;

/** Lets one payment through at a time, as a second tap would order twice. */
export class PayGuard {
  private isBusy = false;

  /** Begins a payment; false while another one is under way. */
  take(): boolean {
    if (this.isBusy) return false;
    this.isBusy = true;
    App.timer.once(BUSY_MS, this, this.release);
    return true;
  }

  release(): void {
    this.isBusy = false;
    App.timer.clear(this, this.release);
  }
}
