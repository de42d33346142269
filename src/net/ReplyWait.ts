import { TouchInput } from '#engine/input/TouchInput';
import { App } from '#framework/App';

/** A wait that is shorter needs no sign. */
const SHORT_MS = 700;
/** Some requests get no reply: the sign for them ends by itself. */
const LONGEST_MS = 5000;

/** Shows that something is on its way while the reply to a tap is late. Nobody waits for what the client asks by itself. */
export class ReplyWait {
  private readonly requestIds = new Set<number>();
  private isShown = false;

  get isOn(): boolean {
    return this.requestIds.size > 0;
  }

  begin(requestId: number): void {
    if (!TouchInput.ins.isTapping) return;
    this.requestIds.add(requestId);
    if (this.requestIds.size === 1) App.timer.once(SHORT_MS, this, this.show);
  }

  end(requestId: number): void {
    if (this.requestIds.delete(requestId) && this.requestIds.size === 0) this.hide();
  }

  /** The line is lost, which has a sign of its own. */
  forget(): void {
    this.isShown = false;
    this.hide();
  }

  private show(): void {
    this.isShown = true;
    App.tips.resOpen();
    App.timer.once(LONGEST_MS, this, this.hide);
  }

  private hide(): void {
    App.timer.clearAll(this);
    this.requestIds.clear();
    if (this.isShown) App.tips.resClose();
    this.isShown = false;
  }
}
