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
  // A tablet shows more than the scene's own width.
  washImg: image('main_wash_bottom', { wcenterX: 0, wbottom: -128, w: 2000, h: 760 }),
  bgClick: anywhere(),
  timeTF: footnote(),
});

/** Base of what ends a battle. It lies over the room, and the room exits when it closes, in whatever way. */
export class ResultScene extends ResultSceneH {
  override useSceneStack = false;
  /** Where a countdown begins. */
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

  /** Two battles may end at once: the result that gives way has been seen. */
  override onOpen(config: BaseBattleResultConfig, onClosed?: () => void): void {
    // Until it is filled it still shows the last result.
    if (!this.config) this.alpha = 0;
    if (this.config !== config) this.onClose();
    this.config = config;
    this.#onClosed = onClosed;
    this.timeTF.text = '点击任意处继续';
  }

  override onShow(): void {
    // A level that the reward has brought is announced just where the crest lands.
    FightChangeScene.closeUI();
    // What explains a buff would lie over the result, and over what follows it.
    while (TipsMgr.ins.tips) TipsMgr.ins.removeStackOnce();
    App.Tween.to(this.node, { alpha: 1 }, FADE_IN_MS, 'linearNone');
    this.timer.frameLoop(1, this, this.#showFootnote);
  }

  override onClose(): void {
    const { config } = this;
    const onClosed = this.#onClosed;
    this.config = this.#countdown = null;
    this.#onClosed = undefined;
    // A caller that hands in a handler puts the room's flags back there.
    config?.closeResult(!onClosed);
    onClosed?.();
  }

  /** For guides: a place where nothing but the background takes a tap. */
  getBlankCloseBtn(): Node {
    return this.timeTF.node;
  }

  /** Begins anew. It waits while the player reads the statistics. */
  protected countDown(textOf = secondsToClose, onEnd = () => this.closeSelf()): void {
    this.#countdown = { second: this.countdownSeconds, textOf, onEnd };
    this.timer.loop(1000, this, this.#countSecond);
    this.timeTF.text = textOf(this.countdownSeconds);
  }

  /** The statistics have their own just there. */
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
