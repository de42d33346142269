import type { UITouch } from '#engine/input/UITouch';
import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { TimerMgr } from '#framework/time/TimerMgr';
import { LayerType } from '#ui/layers/LayerType';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { PowerSavingMgr } from '../PowerSavingMgr';
import { PowerSavingSceneH } from './PowerSavingScene.h';

const HOLD_MS = 3000;
const CLOCK_MS = 1000;
const WEEKDAYS = '日一二三四五六';

/** What is shown while the screen sleeps. The player slides the knob to the lock, or holds the picture. */
@component('PowerSavingScene')
export class PowerSavingScene extends PowerSavingSceneH {
  override ignoreClose = true;
  override useSceneStack = false;
  touchStart = false;
  startX = 0;
  maskStartW = 0;
  startMouseX = 0;

  static override openUI(): void {
    App.gui.openUI(PowerSavingScene, LayerType.TOP);
  }

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.center;
    this.startX = this.touchBarImg.x;
    this.maskStartW = this.maskBox.w;
    this.maskBox.clipsChildren = true;
  }

  override regView(): void {
    this.addListener(this.touchBarImg, NodeEvent.TOUCH_START, this.onDragStart);
    this.addListener(this.touchBarImg, NodeEvent.TOUCH_MOVE, this.onDragMove);
    this.addListener(this.touchBarImg, NodeEvent.TOUCH_END, this.onDragEnd);
    this.addListener(this.touchBarImg, NodeEvent.TOUCH_CANCEL, this.onDragEnd);
    this.addListener(this.longPressBox, NodeEvent.TOUCH_START, this.onPressStart);
    this.addListener(this.longPressBox, NodeEvent.TOUCH_END, this.onPressEnd);
    this.addListener(this.longPressBox, NodeEvent.TOUCH_CANCEL, this.onPressEnd);
  }

  override onShow(): void {
    this.putBack();
    this.touchBarImg.visible = true;
    // Nothing of it is to be seen before the lock opens, whether its skeleton has come yet or not.
    this.unlockSpine.visible = false;
    this.unlockSpine.playToFrame('enter', 0);
    this.gunSpine.playAni('loop', true);
    this.showClock();
    this.timer.loop(CLOCK_MS, this, this.showClock);
  }

  override onHide(): void {
    this.gunSpine.stopAni();
    this.unlockSpine.offAllCaller(this);
  }

  onPressStart(): void {
    if (!this.touchStart) this.timer.once(HOLD_MS, this, this.unlock);
  }

  onPressEnd(): void {
    if (!this.touchStart) this.timer.clear(this, this.unlock);
  }

  onDragStart(touch: UITouch): void {
    this.touchStart = true;
    this.startMouseX = touch.startX;
  }

  /** The strip of the track gets shorter before the knob. */
  onDragMove(touch: UITouch): void {
    if (!this.touchStart) return;
    const way = touch.x - this.startMouseX;
    const knobX = Math.min(this.startX + way, this.targetImg.x);
    if (knobX < this.startX) return;
    if (this.touchBarImg.x >= this.targetImg.x) {
      this.touchStart = false;
      this.unlock();
      return;
    }
    this.maskBox.w = Math.max(0, this.maskStartW - way);
    this.touchBarImg.x = knobX;
  }

  onDragEnd(): void {
    if (this.touchStart) this.putBack();
  }

  unlock(): void {
    this.touchBarImg.visible = false;
    // Without its animation the lock must open all the same.
    if (!this.unlockSpine.checkHasAnim('enter')) {
      this.open();
      return;
    }
    this.unlockSpine.visible = true;
    this.unlockSpine.once(SpineEvent.COMPLETE, this, this.open);
    this.unlockSpine.playAni('enter');
  }

  private open(): void {
    PowerSavingMgr.close();
    this.putBack();
  }

  private putBack(): void {
    this.touchStart = false;
    this.touchBarImg.x = this.startX;
    this.maskBox.w = this.maskStartW;
  }

  private showClock(): void {
    const now = new Date(TimerMgr.time);
    const twoDigits = (value: number) => String(value).padStart(2, '0');
    this.timeTF.text = `${twoDigits(now.getHours())}:${twoDigits(now.getMinutes())}`;
    this.dayTF.text = `${now.getMonth() + 1}月${now.getDate()}日 星期${WEEKDAYS[now.getDay()]}`;
  }
}
