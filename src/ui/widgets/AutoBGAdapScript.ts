import type { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Sprite } from '#engine/render/Sprite';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { App } from '#framework/App';
import { LayerMgr } from '../layers/LayerMgr';
import { ScreenMetrics } from '../layers/ScreenMetrics';

/** The part of a background that stays visible if the screen can't show all of it. */
export const BgAlign = { center: 'center', top: 'top', bottom: 'bottom' } as const;
export type BgAlign = (typeof BgAlign)[keyof typeof BgAlign];

/** Scales the background picture on its node so that it covers the screen, notch included. */
@component('AutoBGAdapScript')
export class AutoBGAdapScript extends Component {
  align: BgAlign | null = null;
  /** Another picture, for the strip beside a notch. */
  fillSprite: Sprite | null = null;

  override onLoad(): void {
    const image = this.image;
    if (image) image.sizeMode = 'custom';
  }

  override onEnable(): void {
    // The splash has a background before there is a GUI.
    App.gui?.on(LayerMgr.RESIZE, this, this.updateSize);
    App.timer.callLater(this, this.updateSize);
  }

  override onDisable(): void {
    App.gui?.off(LayerMgr.RESIZE, this, this.updateSize);
    App.timer.clearAll(this);
  }

  updateSize(): void {
    if (!this.isValid) return;
    const frame = this.image?.spriteFrame;
    if (!frame) {
      // The picture is still loading.
      if (this.enabledInHierarchy) App.timer.frameOnce(1, this, this.updateSize);
      return;
    }
    const { align, fillSprite } = this;
    if (fillSprite && align !== BgAlign.center) {
      this.fillUIArea(frame);
      this.fitFillSprite(frame, fillSprite);
      return;
    }
    if (fillSprite) fillSprite.visible = false;
    this.coverScreen(frame);
  }

  private get image(): Sprite | null {
    return this.getComponent(Sprite);
  }

  private coverScreen(frame: SpriteFrame): void {
    const { relStageW, relStageH, uiHeight, UISafeTop, UISafeBottom } = ScreenMetrics;
    const height = this.cover(frame, relStageW, relStageH);
    if (this.align === BgAlign.center) this.y = (UISafeTop - UISafeBottom) / 2;
    else if (this.align === BgAlign.top) this.y = (uiHeight - height) / 2 + UISafeTop;
    else if (this.align === BgAlign.bottom) this.y = (height - uiHeight) / 2 - UISafeBottom;
    else this.y = UISafeTop / 2;
  }

  private fillUIArea(frame: SpriteFrame): void {
    const { uiWidth, uiHeight, UISafeTop, UISafeBottom } = ScreenMetrics;
    const isTop = this.align === BgAlign.top;
    const isBottom = this.align === BgAlign.bottom;
    const areaHeight = uiHeight + (isTop ? UISafeBottom : isBottom ? UISafeTop : 0);
    const height = this.cover(frame, uiWidth, areaHeight);
    if (isTop) this.y = (areaHeight - height - UISafeBottom) / 2;
    else if (isBottom) this.y = (height - areaHeight + UISafeTop) / 2;
  }

  /** Gives the node the smallest size that covers the area in the picture's proportions, and returns its height. */
  private cover(frame: SpriteFrame, width: number, height: number): number {
    const scale = Math.max(width / frame.width, height / frame.height);
    this.node.anchor(0.5, 0.5).size(frame.width * scale, frame.height * scale);
    this.x = 0;
    return frame.height * scale;
  }

  private fitFillSprite(frame: SpriteFrame, fill: Sprite): void {
    const { relStageW, relStageH, UISafeTop, UISafeBottom } = ScreenMetrics;
    if (UISafeTop <= 0 || !fill.spriteFrame) return;
    const stripHeight = (relStageH / frame.height) * fill.spriteFrame.originalHeight;
    fill.node.anchor(0.5, 0.5);
    fill.w = relStageW;
    fill.x = 0;
    if (this.align === BgAlign.top) {
      fill.h = stripHeight + UISafeTop;
      fill.wtop = -UISafeTop;
    } else if (this.align === BgAlign.bottom) {
      fill.h = stripHeight + UISafeBottom;
      fill.wbottom = -UISafeBottom;
    }
  }
}
