import { component } from '#engine/scene/ClassRegistry';
import { Label } from '#engine/text/Label';
import { App } from '#framework/App';
import { DateUtil } from '#framework/time/DateUtil';

/** Short, for a device that has slept: nobody should read for long what was so before. */
const WRITTEN_EVERY_MS = 1000;

/** Shows how long ago something was, and stays up to date while it is visible. */
@component('AgeLabel')
export class AgeLabel extends Label {
  #time: number | undefined;

  override onEnable(): void {
    super.onEnable?.();
    this.#write();
    App.timer.loop(WRITTEN_EVERY_MS, this, this.#write);
  }

  override onDisable(): void {
    App.timer.clear(this, this.#write);
    super.onDisable?.();
  }

  /** Without a time the label shows the text `otherwise`. */
  set(time: number | undefined, otherwise = ''): void {
    this.#time = time;
    this.text = otherwise;
    this.#write();
  }

  #write(): void {
    if (this.#time !== undefined) this.text = DateUtil.timestamp2Chinese2(this.#time);
  }
}
