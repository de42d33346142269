import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { FightChangeScene } from '#ui/fight/FightChangeScene';
import { LayerType } from '#ui/layers/LayerType';
import { isNewsHeld, NEWS_HEIGHT, NEWS_MOVES, placeNews } from '#ui/layers/newsTop';
import { ScreenMetrics } from '#ui/layers/ScreenMetrics';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { UIHooks } from '#ui/UIHooks';
import { BannerMsgUIH } from './BannerMsgUI.h';

export interface BannerRequest {
  /** The row of `TaskEventConfigLO`. */
  taskId: number;
}

const FADE_MS = 300;
const STAY_MS = 400;
const PAUSE_MS = 500;
/** Interval at which a waiting banner checks whether other news has ended. */
const WAIT_MS = 200;

/** A scroll with the text of a finished task. It unrolls in the line of news. */
@component('BannerMsgUI')
export class BannerMsgUI extends BannerMsgUIH {
  override autodestroy = false;
  isRunning = false;
  /** True while a text can be read. In the pauses, other news can use the line. */
  isTelling = false;
  private queue: BannerRequest[] = [];
  private current: BannerRequest | undefined;

  override regView(): void {
    this.regViewFun(WindowMgr.ins, NEWS_MOVES, this.giveWay);
  }

  /** Shows the whole queue, including banners that are added meanwhile. */
  show(queue: BannerRequest[]): void {
    this.queue = queue;
    if (!this.isRunning) this.showNext();
  }

  private showNext(): void {
    if (FightChangeScene.showing() || UIHooks.isInSuspense() || isNewsHeld()) {
      this.wait();
      return;
    }
    const text = this.takeText();
    this.isRunning = this.isTelling = this.visible = text !== undefined;
    if (text === undefined) return;
    this.attach();
    this.descTF.text = text;
    this.descTF.alpha = 0;
    this.timer.once(this.roll('dakai', 1) + STAY_MS, this, this.rollUp);
  }

  private wait(): void {
    this.isRunning = true;
    this.timer.once(WAIT_MS, this, this.showNext);
  }

  /** Makes room for other news. A banner that is interrupted is shown again later. */
  private giveWay(): void {
    if (!this.isTelling || !this.current || !isNewsHeld()) {
      this.keepClear();
      return;
    }
    this.timer.clearAll(this);
    this.isTelling = this.visible = false;
    this.queue.unshift(this.current);
    this.wait();
  }

  private rollUp(): void {
    const duration = this.roll('guanbi', 0);
    this.timer.once(duration, this, this.pause);
    this.timer.once(duration + PAUSE_MS, this, this.showNext);
  }

  private pause(): void {
    this.isTelling = false;
  }

  /** Plays the animation and returns its length in milliseconds. */
  private roll(animation: string, alpha: number): number {
    this.spine.playAni(animation);
    App.Tween.clearAll(this.descTF);
    App.Tween.to(this.descTF, { alpha }, FADE_MS, 'linearNone');
    return this.spine.getAnimTime(animation) || FADE_MS;
  }

  private takeText(): string | undefined {
    for (let request = this.queue.shift(); request; request = this.queue.shift()) {
      const row = TaskEventConfigLO.get(request.taskId);
      this.current = request;
      if (row) return row.description;
      App.tips.toast(`BannerMsgUI::没有找到任务事件ID: ${request.taskId}`);
    }
    return undefined;
  }

  private attach(): void {
    const layer = App.gui.getLayerByName(LayerType.MSG);
    if (!this.parent) layer?.addChildLast(this);
    this.keepClear();
  }

  private keepClear(): void {
    placeNews((top) => this.pos(0, (ScreenMetrics.uiHeight - NEWS_HEIGHT) / 2 - top));
  }
}
