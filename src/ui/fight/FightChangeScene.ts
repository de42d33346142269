import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { onReset } from '#framework/modules/singletons';
import { StringUtil } from '#framework/StringUtil';
import { LayerType } from '../layers/LayerType';
import { isNewsHeld, NEWS_HEIGHT, NEWS_MOVES, placeNews } from '../layers/newsTop';
import { ScreenMetrics } from '../layers/ScreenMetrics';
import { WindowMgr } from '../layers/WindowMgr';
import { SpineEvent } from '../spine/SpineEvent';
import { UIHooks } from '../UIHooks';
import { FightChangeSceneH } from './FightChangeScene.h';

/** The login calculates the fight power several times, which the player needn't see. */
const QUIET_AFTER_LOGIN_MS = 3500;
const SHOWN_MS = 2000;
const REFRESH_MS = 300;
/** A change that was visible for this long counts as read. */
const READ_MS = 1200;
const GAP = 10;
/** Interval at which it is checked whether news still has to wait. */
const SUSPENSE_MS = 200;

/** Changes during a draw, a battle or other news. They are shown together afterwards. */
let heldBack = 0;
/** The fight power after the last of them. */
let newest = 0;
onReset(() => {
  heldBack = newest = 0;
});

/** A ribbon that shows for two seconds how the fight power has changed. It takes no touches. */
@component('FightChangeScene')
export class FightChangeScene extends FightChangeSceneH {
  override useSceneStack = false;
  override ignoreClose = true;
  override stopPropagation = false;
  totalFight = 0;
  addFight = 0;
  private hasEntered = false;
  private isRead = false;

  /** `totalFight` is the new fight power, `addFight` its change. */
  static showEffectWin(totalFight: number, addFight: number): void {
    const loginTime = ModuleMgr.find('AccountModule')?.loginTime;
    if (!loginTime || hostSources.steady() - loginTime < QUIET_AFTER_LOGIN_MS) return;
    newest = totalFight;
    FightChangeScene.tell(addFight);
  }

  private static tell(addFight: number): void {
    heldBack += addFight;
    if (UIHooks.isInSuspense() || isNewsHeld()) {
      App.timer.once(SUSPENSE_MS, FightChangeScene, FightChangeScene.tell, [0]);
      return;
    }
    const change = heldBack;
    heldBack = 0;
    if (change === 0) return;
    const shown = WindowMgr.getPopUp(FightChangeScene);
    if (shown) shown.onShow(newest, change, false);
    else FightChangeScene.openOn(LayerType.MSG, newest, change, true);
  }

  /** Drops the changes so far, for views that show them themselves. */
  static hush(): void {
    heldBack = 0;
    FightChangeScene.closeUI();
  }

  override regView(): void {
    this.regViewFun(WindowMgr.ins, NEWS_MOVES, this.giveWay);
  }

  /** `isFresh` is true if the ribbon has just opened and needs its opening animation. */
  override onShow(totalFight: number, addFight: number, isFresh: boolean): void {
    // If another change follows at once, the animation starts anew, as its timers are cleared here.
    const isEntering = isFresh || !this.hasEntered;
    this.timer.clearAll(this);
    this.totalFight = totalFight;
    this.addFight = addFight;
    this.setTexts();
    this.keepClear();
    if (isEntering) this.playEnter();
    else this.timer.once(REFRESH_MS, this, this.setTexts);
    this.isRead = false;
    this.timer.once(READ_MS, this, this.markRead);
    this.timer.loop(SUSPENSE_MS, this, this.giveWay);
    this.timer.once(SHOWN_MS, this, this.closeSelf);
    // What has raised it may have opened its rewards in the same frame.
    if (isNewsHeld()) this.giveWay();
  }

  override onHide(): void {
    this.hasEntered = false;
    App.Tween.clearAll(this.fightTF);
    this.aniBox.offAllCaller(this);
  }

  private markRead(): void {
    this.isRead = true;
  }

  /** Hides the ribbon when a draw or a battle begins. A change that the player has read is not repeated after it. */
  private giveWay(): void {
    if (UIHooks.isInSuspense() || isNewsHeld()) {
      this.closeSelf();
      if (!this.isRead) FightChangeScene.tell(this.addFight);
    } else this.keepClear();
  }

  private keepClear(): void {
    placeNews((top) => {
      this.bannerBox.y = (ScreenMetrics.uiHeight - NEWS_HEIGHT) / 2 - top;
    });
  }

  private setTexts(): void {
    const { totalFight, addFight } = this;
    const isGain = addFight > 0;
    this.fightTF.text = StringUtil.num2Wan(totalFight - addFight);
    this.addFightTF.text = (isGain ? '+' : '-') + StringUtil.num2Wan(Math.abs(addFight));
    this.addFightTF.fontColor = isGain ? '#7BFF71' : '#FF7B7B';
    this.addFightTF.strokeColor = isGain ? '#384D1E' : '#281616';
    // The label has its new width only on the next frame.
    this.timer.frameOnce(1, this, this.placeChange);
  }

  private placeChange(): void {
    this.addFightTF.x = this.fightTF.x + this.fightTF.w + GAP;
  }

  private playEnter(): void {
    this.hasEntered = false;
    this.fightTF.alpha = 0;
    this.timer.callLater(this, this.playBox);
    this.timer.once(REFRESH_MS, this, this.showFight);
  }

  private playBox(): void {
    this.aniBox.visible = true;
    this.aniBox.once(SpineEvent.COMPLETE, this, this.playLoop);
    this.aniBox.playAni('enter');
  }

  private playLoop(): void {
    this.aniBox.playAni('loop', true);
  }

  private showFight(): void {
    this.hasEntered = true;
    App.Tween.to(this.fightTF, { alpha: 1 }, 800, 'backOut');
  }
}
