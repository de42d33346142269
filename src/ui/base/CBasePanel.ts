import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { LayerType, type LayerTypeValue } from '../layers/LayerType';
import { CBaseGameUI } from './CBaseGameUI';
import type { OpenParams } from './OpenParams';

/**
 * Base of views that can be opened and closed. Opening calls `onOpen` at once and, one frame later, `onInit` (the first
 * time), `regView`, `onShow` and `onRefresh`. Opening a visible view again only calls `onOpen` and `onRefresh`. So set
 * the content in one of `onShow` and `onRefresh`, not in both.
 */
export class CBasePanel extends CBaseGameUI {
  static NX_FLAG = 'CBasePanel';
  static SINGLE = true;
  readonly NX_FLAG: string = 'CBasePanel';
  /** The key of the view; empty until it has been opened. */
  prefabPath = '';
  /** True if the view stays open when all others are closed. */
  ignoreClose = false;
  /** True if the view can be refreshed while its opening animation runs. Others ignore such a call. */
  refreshesOnEntry = false;
  _$open_params: readonly unknown[] | null = null;
  /** True when the layers have opened the view. An active node alone isn't enough. */
  #isAsked = false;
  /** How opaque the view will be in the frame that fills it; undefined from then on. */
  #nextAlpha: number | undefined;

  // biome-ignore-start lint/suspicious/noExplicitAny: every view names its own parameters
  onOpen?(...params: any[]): void;
  onRefresh?(...params: any[]): void;
  // biome-ignore-end lint/suspicious/noExplicitAny: every view names its own parameters
  onClose?(): void;

  /** Takes the parameters of the view's `onShow`, `onRefresh` or `onOpen`. */
  static openUI<View extends CBasePanel>(this: new () => View, ...params: OpenParams<View>): void;
  /** Can't be called. It only allows a view to declare an `openUI` with other parameters. */
  static openUI(this: never, ...params: never[]): void;
  static openUI(...params: unknown[]): void {
    App.gui.openUI(this, LayerType.UI, false, true, null, ...params);
  }

  /** Opens the view on another layer than usual, with the parameters of its life-cycle methods. */
  static openOn<View extends CBasePanel>(
    this: new () => View,
    layer: LayerTypeValue,
    ...params: OpenParams<View>
  ): void {
    App.gui.openUI(this, layer, false, true, null, ...params);
  }

  static closeUI(): void {
    App.gui.closeUI(this);
  }

  static showing(): boolean {
    return App.gui.getUI(this)?.visible ?? false;
  }

  /** The title or tabs at the screen's upper edge, if the line of news would cover them. News then stands below. */
  get newsBelow(): Node | null {
    return null;
  }

  setOpenParams(viewKey: string, params: readonly unknown[] | null): void {
    this.prefabPath = viewKey;
    this._$open_params = params;
  }

  showPanel(): void {
    // Placed now, before the first frame in which it is drawn.
    if (!this.#isAsked) this.__NX_OnInit();
    this.#isAsked = true;
    if (this.__nxIsInit && this.isOverlay) {
      this.#nextAlpha ??= this.node.alpha;
      this.node.alpha = 0;
      // Not by a timer: a view that is told more in the same frame may clear all of its own.
      this.timer.callLater(this, this.#appear);
    }
    this.openLifeCycle();
  }

  hidePanel(): void {}

  closeSelf(): void {
    App.gui.closeUI(this);
  }

  /**
   * Returns a function that closes the view after a late answer. It does nothing if the view has been opened again with
   * other parameters, or if `choice` returns something else by then, as the player has chosen again.
   */
  closer(choice?: () => unknown): () => void {
    const shown = () => [...(this._$open_params ?? []), choice?.()];
    const before = shown();
    return () => {
      if (shown().every((each, place) => each === before[place])) this.closeSelf();
    };
  }

  /** Calls `done` once when the opening animation has ended. */
  openStartAnima(done: () => void): void {
    done();
  }

  /** Calls `done` once when the closing animation has ended. */
  closeStartAnima(done: () => void): void {
    done();
  }

  override onRelease(): void {
    this.node.removeSelf();
    this.node.active = false;
  }

  /** Runs the life cycle on the next frame, once for all calls of this frame. */
  protected override openLifeCycle(): void {
    if (this.#isAsked) this.timer.frameOnce(1, this, this._showPanel);
  }

  /**
   * Whether something else is seen behind the view. Opened again, it then appears only when it is filled: until then it
   * still has what it showed last.
   */
  protected get isOverlay(): boolean {
    return true;
  }

  /** For animations of the whole view. */
  protected fadeWhole(alpha: number): void {
    if (this.#nextAlpha === undefined) this.node.alpha = alpha;
    else this.#nextAlpha = alpha;
  }

  /** Places the view on the screen. Called once, before `onInit`. */
  protected __NX_OnInit(): void {}

  #appear(): void {
    if (this.#nextAlpha !== undefined) this.node.alpha = this.#nextAlpha;
    this.#nextAlpha = undefined;
  }

  private _showPanel(): void {
    this.initOnce();
    const params = this._$open_params ?? [];
    this.regView?.();
    this.onShow?.(...params);
    this.onRefresh?.(...params);
  }
}
