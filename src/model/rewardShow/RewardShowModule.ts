import { RewardShowState } from '#framework/RewardShowState';
import { LayerType, type LayerTypeValue } from '#ui/layers/LayerType';
import type { OpenCallback } from '#ui/layers/UIOpenResult';
import type { PanelClass } from '#ui/UIHooks';
import { RewardShowData } from './RewardShowData';

/**
 * Shows pop-ups one after another that may come at any moment: rewards, greetings, celebrations. The queue is paused
 * during the login and in battles.
 */
export class RewardShowModule {
  static showDatas: RewardShowData[] = [];
  static isDirty = false;
  static currentData: RewardShowData | null = null;
  /** The window that the current one has just replaced. */
  static frontData: RewardShowData | null = null;
  static pause = false;
  private static isHeld = false;

  /** Opens the window now, or after those before it. With `isForced` it opens over the present one. */
  static Open(
    cls: PanelClass,
    isForced = false,
    callback: OpenCallback | null = null,
    layer: LayerTypeValue = LayerType.BATTLE,
    ...params: unknown[]
  ): void {
    const data = new RewardShowData(cls, callback, layer, params);
    const current = RewardShowModule.shownData();
    if (RewardShowModule.isWaiting()) RewardShowModule.AddData(data);
    else if (!current || current.equals(cls)) RewardShowModule.Show(data);
    else if (isForced) data.ForceOpen();
    else RewardShowModule.AddData(data);
  }

  /** Opens the window after the present one, even if that has the same class. False if there is no present one. */
  static OpenNext(cls: PanelClass, layer: LayerTypeValue, ...params: unknown[]): boolean {
    if (!RewardShowModule.shownData()) return false;
    RewardShowModule.AddData(new RewardShowData(cls, null, layer, params));
    return true;
  }

  static Show(data: RewardShowData): void {
    RewardShowModule.HideFront();
    const before = RewardShowModule.shownData();
    RewardShowModule.currentData = data;
    if (before?.equals(data.panelCls)) {
      data.Refresh();
      return;
    }
    RewardShowModule.frontData = before;
    data.Open();
    before?.Close();
  }

  /** Opens the next window: the one with the highest priority, among equals the newest. */
  static NextData(): void {
    const { showDatas } = RewardShowModule;
    if (RewardShowModule.isDirty) showDatas.sort((a, b) => a.sorted - b.sorted);
    RewardShowModule.isDirty = false;
    const next = showDatas.pop();
    if (next) RewardShowModule.Show(next);
  }

  static AddData(data: RewardShowData): void {
    RewardShowModule.showDatas.push(data);
    RewardShowModule.isDirty = true;
  }

  /**
   * Asked before any window closes. False if another one was waiting: it has replaced the window by now, or shows its
   * content in the same window.
   */
  static isCanHidePanel(cls: PanelClass): boolean {
    const { currentData: current } = RewardShowModule;
    // The window isn't from the queue, or is being closed by it already.
    if (!current?.equals(cls) || current.state === RewardShowState.CanHide) return true;
    if (RewardShowModule.isWaiting() || RewardShowModule.IsCanHide(current)) {
      current.Hide();
      return true;
    }
    RewardShowModule.NextData();
    return false;
  }

  static IsCanHide(data: RewardShowData): boolean {
    return RewardShowModule.isEmpty() || data === RewardShowModule.frontData;
  }

  static HasShowData(cls: PanelClass): boolean {
    return !!RewardShowModule.currentData?.equals(cls) || !!RewardShowModule.GetData(cls);
  }

  static ClearCurShowData(cls: PanelClass): void {
    if (RewardShowModule.currentData?.equals(cls)) RewardShowModule.currentData = null;
  }

  /** The waiting window of this class. */
  static GetData(cls: PanelClass): RewardShowData | undefined {
    return RewardShowModule.showDatas.find((data) => data.equals(cls));
  }

  static Pause(): void {
    RewardShowModule.pause = true;
  }

  static Resume(): void {
    if (!RewardShowModule.pause) return;
    RewardShowModule.pause = false;
    RewardShowModule.goOn();
  }

  /** Opens no window until the work is done, even if the queue is resumed meanwhile, as a story does. */
  static async holdDuring(work: () => Promise<void>): Promise<void> {
    RewardShowModule.isHeld = true;
    try {
      await work();
    } finally {
      RewardShowModule.isHeld = false;
      RewardShowModule.goOn();
    }
  }

  static HideFront(): void {
    RewardShowModule.frontData?.Close();
    RewardShowModule.frontData = null;
  }

  static isEmpty(): boolean {
    return RewardShowModule.showDatas.length === 0;
  }

  static reset(): void {
    RewardShowModule.showDatas = [];
    RewardShowModule.currentData = RewardShowModule.frontData = null;
    RewardShowModule.isDirty = RewardShowModule.pause = RewardShowModule.isHeld = false;
  }

  private static isWaiting(): boolean {
    return RewardShowModule.pause || RewardShowModule.isHeld;
  }

  private static goOn(): void {
    if (!RewardShowModule.isWaiting() && !RewardShowModule.shownData()) RewardShowModule.NextData();
  }

  /** The current window; null if it has closed itself. */
  private static shownData(): RewardShowData | null {
    if (RewardShowModule.currentData?.state === RewardShowState.Hide) RewardShowModule.currentData = null;
    return RewardShowModule.currentData;
  }
}
