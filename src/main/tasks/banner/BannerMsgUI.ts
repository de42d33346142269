import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import { BannerMsgUIH } from './BannerMsgUI.h';

export interface BannerRequest {
  /** A row of `TaskEventConfigLO`. */
  taskId: number;
}

const BELOW_TOP = 100;
const FADE_MS = 300;
const STAY_MS = 400;
const PAUSE_MS = 500;

/** A scroll that unrolls near the top of the screen with the words of a finished task. */
@component('BannerMsgUI')
export class BannerMsgUI extends BannerMsgUIH {
  override autodestroy = false;
  isRunning = false;
  private queue: BannerRequest[] = [];

  /** Works through the queue, also through what is added meanwhile. */
  show(queue: BannerRequest[]): void {
    this.queue = queue;
    if (!this.isRunning) this.showNext();
  }

  private showNext(): void {
    const text = this.takeText();
    this.isRunning = this.visible = text !== undefined;
    if (text === undefined) return;
    this.attach();
    this.descTF.text = text;
    this.descTF.alpha = 0;
    this.timer.once(this.roll('dakai', 1) + STAY_MS, this, this.rollUp);
  }

  private rollUp(): void {
    this.timer.once(this.roll('guanbi', 0) + PAUSE_MS, this, this.showNext);
  }

  /** Gives the milliseconds that it takes. */
  private roll(animation: string, alpha: number): number {
    this.spine.playAni(animation);
    App.Tween.clearAll(this.descTF);
    App.Tween.to(this.descTF, { alpha }, FADE_MS, 'linearNone');
    return this.spine.getAnimTime(animation) || FADE_MS;
  }

  private takeText(): string | undefined {
    for (let request = this.queue.shift(); request; request = this.queue.shift()) {
      const row = TaskEventConfigLO.get(request.taskId);
      if (row) return row.description;
      App.tips.toast(`BannerMsgUI::没有找到任务事件ID: ${request.taskId}`);
    }
    return undefined;
  }

  private attach(): void {
    const layer = App.gui.getLayerByName(LayerType.MSG);
    if (this.parent || !layer) return;
    layer.addChildLast(this);
    this.pos(0, layer.h / 2 - BELOW_TOP);
  }
}
