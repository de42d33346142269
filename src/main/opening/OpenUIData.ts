import type { CBasePanel } from '#ui/base/CBasePanel';
import type { PanelClass } from '#ui/UIHooks';

/** A scene or window class. It is opened with its own `openUI`. */
export type OpenableView = PanelClass & (abstract new () => CBasePanel) & { openUI(...params: never[]): unknown };

/** How the function of one UI id is opened. */
export class OpenUIData {
  constructor(
    readonly uiId: string,
    readonly viewCls: OpenableView,
    readonly checkOpenFun: (() => boolean) | undefined,
    readonly param: readonly unknown[],
  ) {}

  /** Passes one parameter to the view: `args` if it is a list or text that isn't empty, else the fixed parameters. */
  exe(args: unknown): void {
    if (this.checkOpenFun?.() === false) return;
    const isGiven = (typeof args === 'string' || Array.isArray(args)) && args.length > 0;
    Reflect.apply(this.viewCls.openUI, this.viewCls, [isGiven ? args : [this.param]]);
  }
}
