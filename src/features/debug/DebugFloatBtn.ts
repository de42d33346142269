import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { ErrorHook } from '#framework/core/ErrorHook';
import { hostSources } from '#framework/core/hostSources';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { LoaderMgr } from '#framework/loader/LoaderMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { LayerMgr } from '#ui/layers/LayerMgr';
import { LayerType } from '#ui/layers/LayerType';
import { ScreenMetrics } from '#ui/layers/ScreenMetrics';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { DragComp } from '#ui/widgets/DragComp';

const DOUBLE_TAP_MS = 1000;
const SNAP_MS = 500;
const FAINT = 0.5;
const SIZE = { w: 40, h: 88 } as const;
/** At the left, below the middle, hardly any scene has a button. */
const FIRST_PLACE = { x: -340, y: -140 } as const;

const DebugFloatBtnH = bind(
  CBaseView,
  {
    bgImg: image('ui_plate', { ...SIZE, stretch: true }),
    titleTF: label('调\n试', { size: TypeSize.small, color: Look.paper }),
  },
  { flow: 'stack', ...SIZE },
);

/**
 * Stands above everything and leads to the developer tools with a double tap. It turns the client into a debug
 * build. The tools themselves are loaded at the first double tap: players never download them.
 */
@component('DebugFloatBtn')
export class DebugFloatBtn extends DebugFloatBtnH {
  override autodestroy = false;
  lastClickTime = 0;

  static openUI(): void {
    if (App.config.isDebug) DebugFloatBtn.openView();
  }

  /** Opens the tools, in builds for players, too. */
  static openView(): void {
    void LoaderMgr.loadUIComp(true, App.gui.getLayerByName(LayerType.TOP) as Node, DebugFloatBtn);
  }

  override onInit(): void {
    this.pos(FIRST_PLACE.x, FIRST_PLACE.y);
  }

  override onShow(): void {
    this.alpha = FAINT;
    const drag = this.getComponent(DragComp) ?? this.addComponent(DragComp);
    drag.setCallback(this.onMouseDown, null, this.onMouseUp, this);
    App.gui.on(LayerMgr.RESIZE, this, this.snap);
    App.config.addFlag(ChannelFlag.DEBUG_ON);
    this.snap();
  }

  override onHide(): void {
    App.gui.off(LayerMgr.RESIZE, this, this.snap);
  }

  private onMouseDown(): void {
    const now = hostSources.now();
    if (now - this.lastClickTime < DOUBLE_TAP_MS) {
      void openTools();
      this.alpha = FAINT;
      return;
    }
    this.lastClickTime = now;
    this.alpha = 1;
  }

  private onMouseUp(): void {
    this.alpha = FAINT;
    this.snap();
  }

  /** Moves the button to the nearer side of the screen. */
  private snap(): void {
    const edge = (ScreenMetrics.DesginW - this.w) / 2;
    App.Tween.to(this.node, { x: this.x < 0 ? -edge : edge }, SNAP_MS, 'circOut');
  }
}

async function openTools(): Promise<void> {
  try {
    const { DebugWin } = await import('./tools/index');
    DebugWin.openUI();
  } catch (error) {
    ErrorHook.report(error, 'the developer tools');
    App.tips.toast('调试工具加载失败');
  }
}
