import { Host } from '#engine/host/Host';
import { App } from '#framework/App';
import type { STween } from '#framework/core/STween';
import { growWithScreen } from '../frames/growWithScreen';
import { LayerMgr } from '../layers/LayerMgr';
import { ModalLayer } from '../layers/ModalLayer';
import { blockTouches } from './blockTouches';
import { CBasePanel } from './CBasePanel';

const OPEN = { from: 0.3, to: 1, ms: 300, ease: 'backOut' } as const;
const CLOSE = { from: 1, to: 0.15, ms: 150, ease: 'linearNone' } as const;
/** From this scale on the window is fully opaque. */
const OPAQUE_FROM = 0.8;

/** Base of windows. They are centred above a mask, and open and close with a short animation. */
export class CBaseWin extends CBasePanel {
  static override NX_FLAG = 'CBaseWin';
  override readonly NX_FLAG = 'CBaseWin';
  /** Whether the window opens and closes with an animation. */
  anim = true;
  stopPropagation = true;
  /** Whether a tap beside the window closes it. */
  modalClick = true;
  #way: STween | undefined;

  override openStartAnima(done: () => void): void {
    this.#move(OPEN, done);
  }

  override showPanel(): void {
    super.showPanel();
    this.#fitScreen();
    App.gui.on(LayerMgr.RESIZE, this, this.#fitScreen);
  }

  override hidePanel(): void {
    App.gui.off(LayerMgr.RESIZE, this, this.#fitScreen);
  }

  /** Replaces the opening animation if that is still running. */
  override closeStartAnima(done: () => void): void {
    this.#move(CLOSE, done);
  }

  protected override __NX_OnInit(): void {
    this.node.anchor(0.5, 0.5);
    this.node.wcenterX = 0;
    this.node.wcenterY = 0;
    blockTouches(this.node, this.stopPropagation);
  }

  #fitScreen(): void {
    growWithScreen(this.node);
  }

  #move({ from, to, ms, ease }: typeof OPEN | typeof CLOSE, done: () => void): void {
    this.#way?.clear();
    if (!this.anim || Host.onNative) {
      this.#show(1);
      done();
      return;
    }
    // An object of its own is animated, as views may clear all tweens of their nodes.
    const way = { scale: from === 1 ? this.node.scaleX : from };
    const update = () => this.#show(way.scale);
    update();
    this.#way = App.Tween.to(way, { scale: to, update }, ms, ease, done);
  }

  #show(scale: number): void {
    this.node.scaleXY(scale, scale);
    const share = Math.min(1, (scale - CLOSE.to) / (OPAQUE_FROM - CLOSE.to));
    this.fadeWhole(share);
    ModalLayer.ins.fadeWith(this.node, share);
  }
}
