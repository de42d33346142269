import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { LayerMgr } from '#ui/layers/LayerMgr';
import { LayerType } from '#ui/layers/LayerType';
import { ScreenMetrics } from '#ui/layers/ScreenMetrics';
import type { NXImage } from '#ui/widgets/NXImage';
import { WebSideSceneH } from './WebSideScene.h';

/** How far the pictures stand outside of the stage, for one of full height. */
const OUTSIDE = -750;

/** Fills what a wide screen shows to the left and right of the game. */
@component('WebSideScene')
export class WebSideScene extends WebSideSceneH {
  override useSceneStack = false;
  override ignoreClose = true;
  override stopPropagation = false;

  static override openUI(): void {
    if (ScreenMetrics.isWideScreen) App.gui.openUI(WebSideScene, LayerType.TOP, false, true);
  }

  override onShow(): void {
    App.gui.on(LayerMgr.RESIZE, this, this.place);
    this.place();
  }

  override onHide(): void {
    App.gui.off(LayerMgr.RESIZE, this, this.place);
  }

  private place(): void {
    for (const image of [this.leftImg, this.rightImg]) image.visible = ScreenMetrics.isWideScreen;
    if (!ScreenMetrics.isWideScreen) return;
    this.leftImg.wleft = this.fit(this.leftImg);
    this.rightImg.wright = this.fit(this.rightImg);
  }

  private fit(image: NXImage): number {
    const scale = ScreenMetrics.RenderH / image.h;
    image.scaleXY(scale, scale);
    return OUTSIDE * scale;
  }
}
