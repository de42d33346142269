import { App } from '#framework/App';
import { RewardShowState } from '#framework/RewardShowState';
import type { LayerTypeValue } from '#ui/layers/LayerType';
import type { OpenCallback } from '#ui/layers/UIOpenResult';
import { ViewParams } from '#ui/layers/ViewParams';
import { WindowMgr } from '#ui/layers/WindowMgr';
import type { PanelClass } from '#ui/UIHooks';

/** One window in the queue of pop-ups. */
export class RewardShowData {
  state: RewardShowState = RewardShowState.Wait;
  isForceOpen = false;
  /** Windows with a higher number open first. A window class sets it as its static `stackSorted`. */
  readonly sorted: number;
  readonly param: { arg: readonly unknown[]; openLayer: LayerTypeValue };

  constructor(
    readonly panelCls: PanelClass,
    readonly openCraeteHandler: OpenCallback | null,
    openLayer: LayerTypeValue,
    arg: readonly unknown[],
  ) {
    this.param = { arg, openLayer };
    this.sorted = (panelCls as { stackSorted?: number }).stackSorted ?? 0;
  }

  Open(): void {
    this.state = RewardShowState.Showing;
    this.open();
  }

  /** Opens over the present window, without the queue. */
  ForceOpen(): void {
    this.isForceOpen = true;
    this.Open();
  }

  /** Gives these arguments to the open window of the same class. */
  Refresh(): void {
    this.Open();
  }

  Close(): void {
    if (this.state === RewardShowState.CanHide) return;
    this.state = RewardShowState.CanHide;
    WindowMgr.removePopUp(this.panelCls);
  }

  Hide(): void {
    this.state = RewardShowState.Hide;
  }

  equals(cls: PanelClass): boolean {
    return this.panelCls === cls;
  }

  private open(): void {
    if (this.state !== RewardShowState.Showing) return;
    const { panelCls, openCraeteHandler, param } = this;
    // A window that is just opening or closing can't be opened, so it is tried again in the next frame.
    if (App.gui.layerImlp.ui_animing.has(ViewParams.keyOf(panelCls))) App.timer.frameOnce(1, this, this.open);
    else WindowMgr.addPopUp(panelCls, openCraeteHandler, param.openLayer, ...param.arg);
  }
}
