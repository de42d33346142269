import type { CBasePanel } from '#ui/base/CBasePanel';
import type { PanelClass } from '#ui/UIHooks';

/** A scene or window class. Its own `openUI` is the one that is called. */
export type OpenableView = PanelClass & (abstract new () => CBasePanel) & { openUI(...params: never[]): unknown };

/** How the function of one UI id is opened. */
export class OpenUIData {
  constructor(
    readonly uiId: string,
    readonly viewCls: OpenableView,
    readonly checkOpenFun: (() => boolean) | undefined,
    readonly param: readonly unknown[],
  ) {}

  /** The view gets one parameter: a list or text that isn't empty as it is, else the fixed parameters in a list. */
  exe(args: unknown): void {
    if (this.checkOpenFun?.() === false) return;
    const isGiven = (typeof args === 'string' || Array.isArray(args)) && args.length > 0;
    Reflect.apply(this.viewCls.openUI, this.viewCls, [isGiven ? args : [this.param]]);
  }
}
