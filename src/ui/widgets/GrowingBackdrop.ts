import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { App } from '#framework/App';
import { LayerMgr } from '../layers/LayerMgr';
import { ScreenMetrics } from '../layers/ScreenMetrics';
import { BACKDROP } from '../layout/look';

/**
 * Enlarges a backdrop on screens that are higher than it. Its middle stays that of the scene, as what stands on it is
 * placed from there.
 */
@component('GrowingBackdrop')
export class GrowingBackdrop extends Component {
  override onEnable(): void {
    App.gui.on(LayerMgr.RESIZE, this, this.fit);
    this.fit();
  }

  override onDisable(): void {
    App.gui.off(LayerMgr.RESIZE, this, this.fit);
  }

  private fit(): void {
    const { relStageH, startY } = ScreenMetrics;
    const scale = Math.max(1, (relStageH + 2 * Math.abs(startY)) / BACKDROP.h);
    this.node.scaleXY(scale, scale);
  }
}
