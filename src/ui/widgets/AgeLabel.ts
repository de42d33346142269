import { component } from '#engine/scene/ClassRegistry';
import { Label } from '#engine/text/Label';
import { App } from '#framework/App';
import { DateUtil } from '#framework/time/DateUtil';

/** Says how long ago something was, and goes on with the time while it is on the screen. */
@component('AgeLabel')
export class AgeLabel extends Label {
  #time: number | undefined;

  override onEnable(): void {
    super.onEnable?.();
    this.#write();
    App.timer.loop(DateUtil.ONE_MINUE, this, this.#write);
  }

  override onDisable(): void {
    App.timer.clear(this, this.#write);
    super.onDisable?.();
  }

  /** Without a time it says the other text. */
  set(time: number | undefined, otherwise = ''): void {
    this.#time = time;
    this.text = otherwise;
    this.#write();
  }

  #write(): void {
    if (this.#time !== undefined) this.text = DateUtil.timestamp2Chinese2(this.#time);
  }
}
