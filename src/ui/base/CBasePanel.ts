import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { LayerType, type LayerTypeValue } from '../layers/LayerType';
import { CBaseGameUI } from './CBaseGameUI';
import type { OpenParams } from './OpenParams';

/**
 * Base of what can be opened and closed. Opening calls `onOpen` at once and, one frame later, `onInit`
 * (the first time), `regView`, `onShow` and `onRefresh`; opening it again while it is shown calls `onOpen`
 * and `onRefresh` alone. So fill the content in one of `onShow` and `onRefresh`, not in both.
 */
export class CBasePanel extends CBaseGameUI {
  static NX_FLAG = 'CBasePanel';
  static SINGLE = true;
  readonly NX_FLAG: string = 'CBasePanel';
  /** The key of the view; empty until it was opened. */
  prefabPath = '';
  /** A close-all passes it over. */
  ignoreClose = false;
  /** Opened again while it is still on its way in, it shows what is new; other views refuse. */
  refreshesOnEntry = false;
  _$open_params: readonly unknown[] | null = null;
  /** The layers have shown it; before that, being active is not enough. */
  #isAsked = false;

  // biome-ignore-start lint/suspicious/noExplicitAny: every view names its own parameters
  onOpen?(...params: any[]): void;
  onRefresh?(...params: any[]): void;
  // biome-ignore-end lint/suspicious/noExplicitAny: every view names its own parameters
  onClose?(): void;

  /** Takes what the view's `onShow`, `onRefresh` or `onOpen` takes. */
  static openUI<View extends CBasePanel>(this: new () => View, ...params: OpenParams<View>): void;
  /** Nobody can call this form. It lets a view declare an `openUI` with parameters of its own. */
  static openUI(this: never, ...params: never[]): void;
  static openUI(...params: unknown[]): void {
    App.gui.openUI(this, LayerType.UI, false, true, null, ...params);
  }

  /** On a layer other than the usual one, with what the view's hooks take. */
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

  /** The name or the tabs at the upper edge of the screen, where the view has any in the way of news. */
  get newsBelow(): Node | null {
    return null;
  }

  setOpenParams(viewKey: string, params: readonly unknown[] | null): void {
    this.prefabPath = viewKey;
    this._$open_params = params;
  }

  showPanel(): void {
    // Placed before the first frame in which it is drawn.
    if (!this.#isAsked) this.__NX_OnInit();
    this.#isAsked = true;
    this.openLifeCycle();
  }

  hidePanel(): void {}

  closeSelf(): void {
    App.gui.closeUI(this);
  }

  /**
   * What a late answer calls to close the view. It stays if it has been opened for something else by then, or if
   * `choice` gives another one, which the player has made inside it.
   */
  closer(choice?: () => unknown): () => void {
    const shown = () => [...(this._$open_params ?? []), choice?.()];
    const before = shown();
    return () => {
      if (shown().every((each, place) => each === before[place])) this.closeSelf();
    };
  }

  /** Calls `done` once, when the view has arrived on the screen. */
  openStartAnima(done: () => void): void {
    done();
  }

  /** Calls `done` once, when the view has left the screen. */
  closeStartAnima(done: () => void): void {
    done();
  }

  override onRelease(): void {
    this.node.removeSelf();
    this.node.active = false;
  }

  /** Several requests in one frame give one run, in the next. */
  protected override openLifeCycle(): void {
    if (this.#isAsked) this.timer.frameOnce(1, this, this._showPanel);
  }

  /** Once per panel, before `onInit`: its place on the screen. */
  protected __NX_OnInit(): void {}

  private _showPanel(): void {
    this.initOnce();
    const params = this._$open_params ?? [];
    this.regView?.();
    this.onShow?.(...params);
    this.onRefresh?.(...params);
  }
}
