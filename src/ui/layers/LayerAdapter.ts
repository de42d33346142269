import { GameScreen } from '#engine/camera/GameScreen';
import { Host } from '#engine/host/Host';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { AppInfo } from '#framework/device/AppInfo';
import { ScreenMetrics as Metrics } from './ScreenMetrics';

const WIDE_ABOVE = 0.575;
const FRINGE_ABOVE = 1.835;
/** Screens with a lower ratio of height to width than this show the whole height of the design. */
const FIXED_HEIGHT_BELOW = 1.7;

/** Fits the stage and its layers to the window whenever its size changes. */
export class LayerAdapter {
  constructor(
    private readonly guiRoot: Node,
    private readonly layers: readonly Node[],
    private readonly onResized: () => void,
  ) {
    App.appInfo.on(AppInfo.ONSCREENRESIZE, this, this.resize);
    this.resize();
  }

  resize(): void {
    this.initSafeArea();
    this.initRenderSize();
    Metrics.startX = (Metrics.RenderW - Metrics.relStageW) / 2;
    Metrics.startY = (Metrics.UISafeTop - Metrics.UISafeBottom) / 2;
    this.onResize();
    this.onResized();
  }

  initSafeArea(): void {
    Metrics.isScreenFringe = this.checkScreenFringe();
    Metrics.safeTop = Metrics.isScreenFringe ? Metrics.constantSafeTop : 0;
    Metrics.safeBottom = Metrics.isScreenFringe ? Metrics.constantSafeBottom : 0;
    Metrics.isWideScreen = GameScreen.width / GameScreen.height > WIDE_ABOVE;
  }

  /** Whether the screen has a notch, judged by its proportions. */
  checkScreenFringe(): boolean {
    const isSmallWindow = Host.onNative && Host.onAndroid && GameScreen.pixelRatio === 1;
    if (isSmallWindow && GameScreen.height < Metrics.DesginH) return false;
    return GameScreen.height / GameScreen.width > FRINGE_ABOVE;
  }

  /** A wide screen shows more at the sides, any other one more above and below. */
  initRenderSize(): void {
    const ratio = GameScreen.width / GameScreen.height;
    Metrics.relStageW = Metrics.uiWidth = Metrics.DesginW;
    if (Metrics.isWideScreen) {
      Metrics.relStageH = Metrics.uiHeight = Metrics.DesginH;
      Metrics.RenderW = Math.ceil(Metrics.DesginH * ratio);
      Metrics.RenderH = Metrics.DesginH;
      Metrics.UISafeTop = Metrics.UISafeBottom = 0;
      return;
    }
    Metrics.relStageH = Math.ceil(Metrics.DesginW / ratio);
    Metrics.RenderW = Metrics.relStageW;
    Metrics.RenderH = Metrics.relStageH;
    const growth = Metrics.relStageH / Metrics.DesginH;
    Metrics.UISafeTop = Math.ceil(Metrics.safeTop * growth);
    Metrics.UISafeBottom = Math.ceil(Metrics.safeBottom * growth);
    if (Metrics.isScreenFringe) this.keepDesignHeight();
    Metrics.uiHeight = Metrics.relStageH - Metrics.UISafeTop - Metrics.UISafeBottom;
  }

  /**
   * Narrows the insets where the layers would become lower than the views need. Such a screen is mostly a tall phone's
   * without the bars of its browser, which cover the notch themselves.
   */
  private keepDesignHeight(): void {
    const spare = Metrics.relStageH - Metrics.DesginH;
    if (Metrics.UISafeTop + Metrics.UISafeBottom <= spare) return;
    Metrics.UISafeTop = Math.round((spare * Metrics.safeTop) / (Metrics.safeTop + Metrics.safeBottom));
    Metrics.UISafeBottom = spare - Metrics.UISafeTop;
  }

  private onResize(): void {
    const isLow = GameScreen.height / GameScreen.width < FIXED_HEIGHT_BELOW;
    GameScreen.setDesign(Metrics.RenderW, Metrics.RenderH, isLow ? 'fixed-height' : 'fixed-width');
    this.guiRoot.pos(0, 0).size(Metrics.relStageW, Metrics.relStageH);
    for (const layer of this.layers) layer.pos(0, -Metrics.startY).size(Metrics.uiWidth, Metrics.uiHeight);
  }
}
