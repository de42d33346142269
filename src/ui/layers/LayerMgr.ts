import { Camera } from '#engine/camera/Camera';
import { CameraMgr } from '#engine/camera/CameraMgr';
import { CameraRenderPriority } from '#engine/camera/CameraRenderPriority';
import { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { RenderLayer } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { EventDispatcher } from '#framework/core/EventDispatcher';
import type { CBasePanel } from '../base/CBasePanel';
import { type PanelClass, UIHooks } from '../UIHooks';
import { LayerAdapter } from './LayerAdapter';
import { LayerImlp } from './LayerImlp';
import { LayerNode } from './LayerNode';
import { type LayerName, LayerType, type LayerTypeValue } from './LayerType';
import { ScreenMetrics } from './ScreenMetrics';
import type { OpenCallback } from './UIOpenResult';
import { ViewParams } from './ViewParams';

const isPanel = (cls: PanelClass) => cls.NX_FLAG === 'CBaseScene' || cls.NX_FLAG === 'CBaseWin';

/** The screen with its layers. All scenes and windows are opened and closed here. */
export class LayerMgr extends EventDispatcher {
  /** Event: the screen was fitted to a new size of the window. */
  static readonly RESIZE = 'RESIZE';
  static ins: LayerMgr;

  readonly uiRoot: Node;
  readonly camera: Camera;
  readonly adapter: LayerAdapter;
  readonly layerImlp = new LayerImlp();
  private readonly _layer: LayerNode[] = [];

  /** `guiRoot` holds a node "uiRoot" and a camera. */
  constructor(guiRoot: Node) {
    super();
    const uiRoot = guiRoot.getChildByName('uiRoot');
    const camera = guiRoot.getComponentInChildren(Camera);
    if (!uiRoot || !camera) throw new Error(`LayerMgr: "${guiRoot.name}" needs a child "uiRoot" and a camera`);
    this.uiRoot = uiRoot;
    this.camera = camera;
    camera.priority = CameraRenderPriority.UI_2D;
    camera.visibility = RenderLayer.DEFAULT | RenderLayer.UI_2D;
    CameraMgr.addCamera(camera);
    for (const [name, type] of Object.entries(LayerType)) {
      const layer = new LayerNode(type, name as LayerName);
      this._layer[type] = layer;
      uiRoot.addChildLast(layer);
    }
    this.adapter = new LayerAdapter(uiRoot, this._layer, () => this.onResize());
    LayerMgr.ins = this;
  }

  onResize(): void {
    this.camera.orthoHeight = ScreenMetrics.relStageH / 2;
    this.event(LayerMgr.RESIZE);
  }

  getLayerByName(type: LayerTypeValue): LayerNode | undefined {
    return this._layer[type];
  }

  get topLayer(): LayerNode {
    return this._layer.at(-1) as LayerNode;
  }

  /** Hides layers, whose views go on running. */
  hideLayers(except: readonly LayerTypeValue[] = []): void {
    for (const layer of this._layer) if (!except.includes(layer.uiLayer)) layer.visible = false;
  }

  showLayers(except: readonly LayerTypeValue[] = []): void {
    for (const layer of this._layer) if (!except.includes(layer.uiLayer)) layer.visible = true;
  }

  /**
   * Opens a scene or window, or refreshes it if it is open. If the view loads slowly, only calls without `loadingArg`
   * show this. `callback` runs on the frame after the opening.
   */
  openUI(
    cls: PanelClass,
    layerType: LayerTypeValue = LayerType.UI,
    _destroy = false,
    loadingArg?: boolean | null,
    callback?: OpenCallback | null,
    ...params: unknown[]
  ): void {
    const layer = this._layer[layerType];
    if (!layer) {
      App.log.nx('LayerMgr->openUI:layer不存在:', layerType);
      return;
    }
    if (!isPanel(cls)) {
      App.log.nx('LayerMgr->openUI:只能用于BaseScene/BaseWin', cls?.name);
      return;
    }
    if (!ViewParams.keyOf(cls)) {
      App.log.error(`${cls.name} can't be opened. It needs @component('${cls.name}') and a layout: bind(CBaseWin, …)`);
      return;
    }
    const config = ViewParams.of(cls);
    config.layer = layer;
    config.params = params;
    config.callbacks = callback ?? null;
    config.uicls = cls;
    config.vacancy = cls.NX_FLAG !== 'CBaseScene';
    config.showLoading = loadingArg === undefined;
    this.layerImlp.add(config);
  }

  closeUI(target: PanelClass | Component | null | undefined, _destroy = false): void {
    if (!target) return;
    const cls = target instanceof Component ? (target.constructor as PanelClass) : target;
    if (!isPanel(cls)) {
      App.log.nx('LayerMgr->closeUI:只能用于BaseScene/BaseWin');
      return;
    }
    if (UIHooks.canHidePanel?.(cls) === false) return;
    const key = ViewParams.keyOf(cls);
    if (key) this.layerImlp.remove(key);
    else App.log.nx('LayerMgr->closeUI:prefabName不存在');
  }

  /** The panel of an open view, even if another one covers it. */
  getUI<T extends CBasePanel>(cls: PanelClass & (abstract new () => T)): T | null {
    if (isPanel(cls)) return this.layerImlp.get(ViewParams.keyOf(cls)) as T | null;
    App.log.nx('LayerMgr->getUI:只能用于BaseScene/BaseWin');
    return null;
  }

  closeAll(): void {
    this.layerImlp.closeAll();
  }

  closeAllByType(flag?: string): void {
    this.layerImlp.closeAllByType(flag);
  }

  /** Whether a window is open. */
  hasOpenUI(): boolean {
    return [...this.layerImlp.ui_nodes.values()].some((record) => record.cPanel?.NX_FLAG === 'CBaseWin');
  }

  get nowScene(): PanelClass | null {
    return this.layerImlp.nowScene;
  }
}
