import { component } from '#engine/scene/ClassRegistry';
import { Label } from '#engine/text/Label';
import { DateUtil } from '#framework/time/DateUtil';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';

/** A text that counts down to a server time. It stops when its view is closed, so set it in every `onShow`. */
@component('CountdownLabel', 'AuctionCountDownLabel')
export class CountdownLabel extends Label {
  format: (leftMs: number) => string = DateUtil.chineseCountDown;
  /** The text after the end. If empty, the label is hidden then. */
  endedText = '';
  #template = '$1';
  readonly #deadline = new Deadline();

  override onDisable(): void {
    this.stop();
    super.onDisable?.();
  }

  /** In the text, "$1" stands for the time left. */
  setTemplate(text: string): void {
    this.#template = text || '$1';
  }

  /**
   * Shows the label with its text now, and updates the text every second. `onEnd` is called once. For a time that has
   * passed already it isn't called, so that it may redraw the view that calls `set`.
   */
  set(endTime: number | null | undefined, onEnd?: () => void): void {
    this.stop();
    const isRunning = !!endTime && endTime > TimerMgr.time;
    this.visible = isRunning || this.endedText !== '';
    if (!isRunning) {
      this.#end();
      return;
    }
    const write = () => {
      this.text = this.#template.replace('$1', this.format(endTime - TimerMgr.time));
    };
    const end = () => {
      this.#end();
      onEnd?.();
    };
    write();
    this.#deadline.set(endTime, end, write);
  }

  /** Hides the label, without calling `onEnd`. */
  stop(): void {
    this.#deadline.clear();
    this.visible = false;
  }

  /** A label that code has hidden meanwhile stays hidden. */
  #end(): void {
    if (this.endedText) this.text = this.endedText;
    else this.visible = false;
  }
}
