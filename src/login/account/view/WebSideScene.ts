import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { LayerMgr } from '#ui/layers/LayerMgr';
import { LayerType } from '#ui/layers/LayerType';
import { ScreenMetrics } from '#ui/layers/ScreenMetrics';
import type { NXImage } from '#ui/widgets/NXImage';
import { WebSideSceneH } from './WebSideScene.h';

/** Distance of the pictures from the stage, for one of full height. */
const OUTSIDE = -750;

/** Fills what a wide screen shows to the left and right of the game. */
@component('WebSideScene')
export class WebSideScene extends WebSideSceneH {
  override useSceneStack = false;
  override ignoreClose = true;
  override stopPropagation = false;

  /** On a narrow screen the scene waits until that is turned or widened. */
  static override openUI(): void {
    App.gui.off(LayerMgr.RESIZE, WebSideScene, WebSideScene.openUI);
    if (ScreenMetrics.isWideScreen) App.gui.openUI(WebSideScene, LayerType.TOP, false, true);
    else App.gui.on(LayerMgr.RESIZE, WebSideScene, WebSideScene.openUI);
  }

  override onShow(): void {
    App.gui.on(LayerMgr.RESIZE, this, this.place);
    this.place();
  }

  override onHide(): void {
    App.gui.off(LayerMgr.RESIZE, this, this.place);
  }

  private place(): void {
    for (const image of [this.leftImg, this.rightImg, this.leftEdgeImg, this.rightEdgeImg])
      image.visible = ScreenMetrics.isWideScreen;
    if (!ScreenMetrics.isWideScreen) return;
    this.leftImg.wleft = this.fit(this.leftImg);
    this.rightImg.wright = this.fit(this.rightImg);
  }

  /** Scales a picture to cover its whole side, and with it whatever is drawn beyond the stage. */
  private fit(image: NXImage): number {
    const scale = Math.max(ScreenMetrics.RenderH / image.h, ScreenMetrics.startX / image.w);
    image.scaleXY(scale, scale);
    return OUTSIDE * scale;
  }
}
