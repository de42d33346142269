import { component } from '#engine/scene/ClassRegistry';
import { Label } from '#engine/text/Label';
import { DateUtil } from '#framework/time/DateUtil';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';

/** A text that counts down to a time of the server. It stops when its view is closed, so set it at every showing. */
@component('CountdownLabel', 'AuctionCountDownLabel')
export class CountdownLabel extends Label {
  /** Words the milliseconds that are left. */
  format: (leftMs: number) => string = DateUtil.chineseCountDown;
  /** What it says when the time has come; without such a text it hides. */
  endedText = '';
  #template = '$1';
  readonly #deadline = new Deadline();

  override onDisable(): void {
    this.stop();
    super.onDisable?.();
  }

  /** "$1" stands for the time left. */
  setTemplate(text: string): void {
    this.#template = text || '$1';
  }

  /**
   * Writes the text at once and then every second; `onEnd` runs once. A time that has come already starts
   * nothing and calls nothing, so `onEnd` may redraw the view that sets it.
   */
  set(endTime: number | null | undefined, onEnd?: () => void): void {
    this.stop();
    if (!endTime || endTime <= TimerMgr.time) {
      this.#show(this.endedText);
      return;
    }
    const write = () => this.#show(this.#template.replace('$1', this.format(endTime - TimerMgr.time)));
    const end = () => {
      this.#show(this.endedText);
      onEnd?.();
    };
    write();
    this.#deadline.set(endTime, end, write);
  }

  /** Hides it, without a call of `onEnd`. */
  stop(): void {
    this.#deadline.clear();
    this.#show('');
  }

  #show(text: string): void {
    this.visible = text !== '';
    if (text) this.text = text;
  }
}
