import { Graphics } from '#engine/render/Graphics';
import { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { Label } from '#engine/text/Label';
import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { AppInfo } from '#framework/device/AppInfo';
import type { CBaseScene } from '../base/CBaseScene';
import type { CBaseWin } from '../base/CBaseWin';
import { Look, MASK_STYLE, TypeSize } from '../layout/look';
import { ScreenMetrics } from './ScreenMetrics';
import type { UIRecord } from './UIRecord';
import { WindowMgr } from './WindowMgr';

/** Height that the hint needs below a window. */
const HINT_ROOM = 100;
const HINT_PLATE = [-128, 0, -108, 20, 108, 20, 128, 0, 108, -20, -108, -20];
/** The mask is this much higher than the stage, so that no edge is visible while layers move. */
const OVERLAP = 100;

/**
 * The mask of the screen. It lies right under the topmost open view, darkens what is below and takes its taps. A tap on
 * it closes the window, if that allows it. Scenes that let touches pass have no mask.
 */
@SingletonM
export class ModalLayer extends Node {
  declare static readonly ins: ModalLayer;

  /** The views of each layer, in the order in which they were last opened. */
  private readonly _layerSetList: UIRecord[][] = [];
  private readonly _lable: Label;
  /** The hint on a plate, which covers texts of the view below. */
  private readonly hint = new Node('hintPlate');
  private readonly shade: Graphics;
  private _isClick = false;
  private topNode: Node | null = null;

  constructor() {
    super('模态');
    this.shade = this.addComponent(Graphics);
    this._lable = new Node('弹窗提示关闭').addComponent(Label);
    this._lable.fontSize = TypeSize.normal;
    this._lable.fontColor = Look.deepPaper;
    this.hint.addComponent(Graphics).polygon(HINT_PLATE, { color: MASK_STYLE.color });
    this.hint.addChildLast(this._lable);
    this.addChildLast(this.hint);
    this.on(NodeEvent.TOUCH_END, this, this.onClickHandler);
    App.appInfo.on(AppInfo.ONSCREENRESIZE, this, this.updateView);
    this.reSizeHandler();
  }

  add(record: UIRecord): void {
    const layer = record.config.layer?.uiLayer;
    if (!record.node || layer === undefined || this.letsTouchesPass(record)) return;
    this.forget(record);
    this._layerSetList[layer] ??= [];
    this._layerSetList[layer].push(record);
    this.updateView();
  }

  remove(record: UIRecord): void {
    this.forget(record);
    this.updateView();
  }

  /** The topmost open view. */
  getLastPanelSign(): UIRecord | undefined {
    for (let layer = this._layerSetList.length - 1; layer >= 0; layer--) {
      const top = this._layerSetList[layer]?.at(-1);
      if (top) return top;
    }
    return undefined;
  }

  updateView(): void {
    const top = this.getLastPanelSign();
    const parent = top?.node?.parent;
    if (!top?.node || !parent) {
      this.hiden();
      return;
    }
    this.show();
    const isBelow = this.parent === parent && this.getSiblingIndex() < top.node.getSiblingIndex();
    parent.addChildAt(this, top.node.getSiblingIndex() - (isBelow ? 1 : 0));
    this._isClick = top.config.vacancy;
    // A scene needs no shade, which would be visible beside it and before its picture has loaded.
    this.alpha = top.config.vacancy ? 1 : 0;
    this.follow(top.node);
    this.showHint();
  }

  /** Fades the shade with the topmost window, unless there is another one below. `share` runs from 0 to 1. */
  fadeWith(window: Node, share: number): void {
    if (this.topNode !== window) return;
    const windows = this._layerSetList.flat().filter(({ cPanel }) => cPanel?.NX_FLAG !== 'CBaseScene');
    // Never quite 0, as invisible nodes take no taps.
    this.alpha = windows.length > 1 ? 1 : Math.max(0.02, share);
  }

  onClickHandler(): void {
    const top = this._isClick ? this.getLastPanelSign() : undefined;
    // While the window is still opening, this is the second of two taps that were meant to open it.
    if (!top || App.gui.layerImlp.ui_animing.has(top.key)) return;
    if ((top.cPanel as CBaseWin | null)?.modalClick) App.gui.closeUI(top.cPanel);
  }

  reSizeHandler(): void {
    const { RenderW: w, relStageH, startY } = ScreenMetrics;
    const h = relStageH + OVERLAP;
    // The mask also covers the safe areas, by which the layers are shifted.
    this.size(w, h).pos(0, startY);
    this.shade.clear().rect(-w / 2, -h / 2, w, h, MASK_STYLE);
  }

  /** Shows or hides the hint. Questions that have to be answered have none. */
  changeLableState(isShown: boolean): void {
    this.hint.visible = this._lable.visible = isShown;
  }

  show(): void {
    const { RenderW, relStageH, startY } = ScreenMetrics;
    if (this.w !== RenderW || this.h !== relStageH + OVERLAP || this.y !== startY) this.reSizeHandler();
    this.visible = true;
  }

  hiden(): void {
    this._isClick = false;
    this.follow(null);
    this.visible = false;
    this.removeSelf();
  }

  clear(): void {
    this._layerSetList.length = 0;
    this.hiden();
  }

  private forget(record: UIRecord): void {
    for (const records of this._layerSetList) {
      const at = records?.indexOf(record) ?? -1;
      if (at >= 0) records.splice(at, 1);
    }
  }

  /** Keeps the hint below a window that changes its height. */
  private follow(node: Node | null): void {
    if (this.topNode === node) return;
    this.topNode?.off(NodeEvent.SIZE_CHANGED, this, this.showHint);
    node?.on(NodeEvent.SIZE_CHANGED, this, this.showHint);
    this.topNode = node;
    App.timer.callLater(WindowMgr.ins, WindowMgr.ins.eventTopChanged);
  }

  private showHint(): void {
    const top = this.getLastPanelSign();
    if (!top) return;
    const { node, config, cPanel } = top;
    const height = node?.h ?? 0;
    const canClose = config.vacancy && (cPanel as CBaseWin | null)?.modalClick;
    const isShown = !!config.popText && !!canClose && height + HINT_ROOM <= ScreenMetrics.uiHeight;
    this.changeLableState(isShown);
    if (!isShown) return;
    this._lable.text = config.popText;
    this.hint.pos(0, -(height + 50) / 2 - ScreenMetrics.startY);
  }

  private letsTouchesPass({ cPanel }: UIRecord): boolean {
    return cPanel?.NX_FLAG === 'CBaseScene' && !(cPanel as CBaseScene).stopPropagation;
  }
}
