import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { CBaseScene } from '#ui/base/CBaseScene';
import { FightChangeScene } from '#ui/fight/FightChangeScene';
import { LayerType } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { anywhere, image } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { BaseBattleResultConfig } from '../BaseBattleResultConfig';
import { BattleDamageWin } from '../statistics/BattleDamageWin';
import { footnote, shade } from './pieces';

const FADE_IN_MS = 150;

const ResultSceneH = bind(CBaseScene, {
  shadeImg: shade(),
  // Wider than the scene, as a tablet shows more than that.
  washImg: image('main_wash_bottom', { wcenterX: 0, wbottom: -128, w: 2000, h: 760 }),
  bgClick: anywhere(),
  timeTF: footnote(),
});

/** Base class of all battle results. It covers the room, which exits whenever the result closes. */
export class ResultScene extends ResultSceneH {
  override useSceneStack = false;
  /** The start of the countdown in seconds. */
  protected readonly countdownSeconds: number = 5;
  protected config: BaseBattleResultConfig | null = null;
  #onClosed: (() => void) | undefined;
  #countdown: { second: number; textOf: (second: number) => string; onEnd: () => void } | null = null;

  static override openUI(config: BaseBattleResultConfig, onClosed?: () => void): void {
    WindowMgr.addPopUp(this, null, LayerType.BATTLE_UP, config, onClosed);
  }

  override onInit(): void {
    this.addClick(this.bgClick, this.closeSelf);
  }

  /** If two battles end at once, the result that is replaced counts as seen. */
  override onOpen(config: BaseBattleResultConfig, onClosed?: () => void): void {
    if (this.config !== config) this.onClose();
    this.config = config;
    this.#onClosed = onClosed;
    this.timeTF.text = '点击任意处继续';
  }

  /** Fades in once it is filled. */
  override showPanel(): void {
    super.showPanel();
    this.fadeWhole(0);
  }

  override onShow(): void {
    // Otherwise the message for a new level by these rewards would cover the title.
    FightChangeScene.closeUI();
    // The explanation of a buff would cover the result and what follows it.
    while (TipsMgr.ins.tips) TipsMgr.ins.removeStackOnce();
    App.Tween.to(this.node, { alpha: 1 }, FADE_IN_MS, 'linearNone');
    this.timer.frameLoop(1, this, this.#showFootnote);
  }

  override onClose(): void {
    const { config } = this;
    const onClosed = this.#onClosed;
    this.config = this.#countdown = null;
    this.#onClosed = undefined;
    // A caller with its own handler resets the room's flags there.
    config?.closeResult(!onClosed);
    onClosed?.();
  }

  /** Used by guides: a place where taps only reach the background. */
  getBlankCloseBtn(): Node {
    return this.timeTF.node;
  }

  /** Starts the countdown again. It is paused while the player reads the statistics. */
  protected countDown(textOf = secondsToClose, onEnd = () => this.closeSelf()): void {
    this.#countdown = { second: this.countdownSeconds, textOf, onEnd };
    this.timer.loop(1000, this, this.#countSecond);
    this.timeTF.text = textOf(this.countdownSeconds);
  }

  /** Hidden with the statistics, as these have their own text at the same place. */
  #showFootnote(): void {
    this.timeTF.visible = !BattleDamageWin.showing();
  }

  #countSecond(): void {
    const countdown = this.#countdown;
    if (!countdown || BattleDamageWin.showing()) return;
    if (--countdown.second > 0) this.timeTF.text = countdown.textOf(countdown.second);
    else countdown.onEnd();
  }
}

export function secondsToClose(second: number): string {
  return `${second}秒后自动关闭`;
}
