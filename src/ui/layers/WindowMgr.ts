import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { RegGlobalM, SingletonM } from '#framework/decorators';
import type { CBasePanel } from '../base/CBasePanel';
import type { PanelClass } from '../UIHooks';
import { LayerType, type LayerTypeValue } from './LayerType';
import { runDelayed } from './runDelayed';
import type { OpenCallback } from './UIOpenResult';

/** Announces when scenes and windows have been opened and closed, and opens windows. */
@SingletonM
@RegGlobalM('WindowMgr')
export class WindowMgr extends Listener {
  declare static readonly ins: WindowMgr;
  /** These four events come one frame later. Their data are the panels. */
  static readonly OPEN_FULL = 'OPEN_WIN';
  static readonly CLOSE_FULL = 'CLOSE_WIN';
  static readonly OPEN_DIALOG = 'OPEN_DIALOG';
  static readonly CLOSE_DIALOG = 'CLOSE_DIALOG';
  /** Event: the topmost view that takes touches has changed. It may still be opening. */
  static readonly TOP_CHANGED = 'TOP_CHANGED';
  /** Event: a tab or another part of a view was selected. */
  static readonly SELECT_VIEW = 'SELECT_VIEW';

  readonly delayFuncList: (() => void)[] = [];

  static addPopUp(cls: PanelClass, callback?: OpenCallback | null, layer?: LayerTypeValue, ...params: unknown[]): void {
    App.gui.openUI(cls, layer, false, true, callback, ...params);
  }

  static addPopUpNoLoadingUI(
    cls: PanelClass,
    callback?: OpenCallback | null,
    layer?: LayerTypeValue,
    ...params: unknown[]
  ): void {
    App.gui.openUI(cls, layer, false, false, callback, ...params);
  }

  static removePopUp(cls: PanelClass): void {
    App.gui.closeUI(cls, false);
  }

  /** The layer for windows that may open during a battle, as that hides the usual layer. */
  static get frontLayer(): LayerTypeValue {
    return App.gui.getLayerByName(LayerType.UI)?.visible ? LayerType.UI : LayerType.BATTLE_UP;
  }

  /** The panel of a view that is open and not covered. */
  static getPopUp<T extends CBasePanel>(cls: PanelClass & (abstract new () => T)): T | null {
    const panel = App.gui.getUI(cls);
    return panel?.visible ? panel : null;
  }

  static getPopView<T extends CBasePanel>(cls: PanelClass & (abstract new () => T)): T | null {
    return App.gui.getUI(cls);
  }

  static closeAllByType(flag?: string): void {
    App.gui.closeAllByType(flag);
  }

  static closeAll(): void {
    App.gui.closeAll();
  }

  static hasOpenUI(): boolean {
    return App.gui.hasOpenUI();
  }

  eventOpenEndFull(panel: CBasePanel): void {
    this.updateModel(WindowMgr.OPEN_FULL, panel);
  }

  eventCloseEndFull(panel: CBasePanel): void {
    this.updateModel(WindowMgr.CLOSE_FULL, panel);
    this.checkDelayFunc();
  }

  eventOpenEndDialog(panel: CBasePanel): void {
    this.updateModel(WindowMgr.OPEN_DIALOG, panel);
  }

  eventCloseEndDialog(panel: CBasePanel): void {
    this.updateModel(WindowMgr.CLOSE_DIALOG, panel);
    this.checkDelayFunc();
  }

  eventTopChanged(): void {
    this.updateModel(WindowMgr.TOP_CHANGED);
  }

  eventSelectViewEnd(data?: unknown): void {
    this.updateModel(WindowMgr.SELECT_VIEW, data);
  }

  /** Runs a function once, after the next scene or window has closed. */
  addDelayWindow(run: () => void): void {
    this.delayFuncList.push(run);
  }

  checkDelayFunc(): void {
    runDelayed(this.delayFuncList);
  }
}
