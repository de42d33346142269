import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { MainUIMgr } from '#framework/MainUIMgr';
import { type PanelClass, UIHooks } from '../UIHooks';
import type { LayerTypeValue } from './LayerType';
import { runDelayed } from './runDelayed';
import type { OpenCallback } from './UIOpenResult';
import { WindowMgr } from './WindowMgr';

/** Delays what must not interrupt the player, until the main scene is visible again. */
@SingletonM
export class WindowUtil extends Listener {
  declare static readonly ins: WindowUtil;

  readonly delayFuncList: (() => void)[] = [];
  private readonly waiting = new Set<PanelClass>();

  override regView(): void {
    this.regViewFun(WindowMgr.ins, [WindowMgr.CLOSE_DIALOG, WindowMgr.CLOSE_FULL], this.checkDelayFunc);
  }

  /** Takes a function, or a scene or window class with the further parameters of `LayerMgr.openUI`. */
  addDelayWindow(
    target: PanelClass | (() => void) | null,
    useQueue?: false,
    layer?: LayerTypeValue,
    destroy?: boolean,
    loading?: boolean,
    callback?: OpenCallback | null,
    ...params: unknown[]
  ): void;
  /** Takes a class for the queue of reward windows. With `isForced` it opens over the present one. */
  addDelayWindow(
    target: PanelClass | null,
    useQueue: true,
    isForced?: boolean,
    callback?: OpenCallback | null,
    layer?: LayerTypeValue,
    ...params: unknown[]
  ): void;
  addDelayWindow(target: PanelClass | (() => void) | null, useQueue = false, ...args: unknown[]): void {
    const flag = (target as PanelClass | null)?.NX_FLAG;
    if (!target || flag === 'CBaseView') return;
    if (flag === 'CBaseScene' || flag === 'CBaseWin') {
      this.addFunc(target as PanelClass, useQueue, ...args);
    } else if (typeof target === 'function') {
      this.delayFuncList.push(target as () => void);
      this.checkDelayFunc();
    }
  }

  /** Only one opening of each class can wait, with the arguments of the first request. */
  addFunc(cls: PanelClass, useQueue = false, ...args: unknown[]): void {
    if (this.waiting.has(cls)) return;
    this.waiting.add(cls);
    this.delayFuncList.push(() => {
      this.waiting.delete(cls);
      if (useQueue) UIHooks.openQueued?.(cls, args);
      else this.open(cls, args);
    });
    this.checkDelayFunc();
  }

  checkDelayFunc(): void {
    if (MainUIMgr.CLS && MainUIMgr.ins.isInMain()) runDelayed(this.delayFuncList);
  }

  private open(cls: PanelClass, args: unknown[]): void {
    const [layer, destroy, loading, callback, ...params] = args as [
      LayerTypeValue,
      boolean,
      boolean,
      OpenCallback | null,
    ];
    App.gui.openUI(cls, layer, destroy, loading, callback, ...params);
  }
}
