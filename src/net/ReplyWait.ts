import { TouchInput } from '#engine/input/TouchInput';
import { App } from '#framework/App';

/** A reply that comes within this time needs no waiting sign. */
const SHORT_MS = 700;
/** Some requests get no reply, so the waiting sign ends by itself after this time. */
const LONGEST_MS = 5000;

/** Shows a waiting sign while the reply to a tap is late. Requests that the client sends by itself show none. */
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

  /** Drops the waiting signs when the line is lost, which has a sign of its own. */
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
