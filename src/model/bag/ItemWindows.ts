import type { ItemVo } from './ItemVo';

/** The windows in which items are used; each fills its own slot. */
export class ItemWindows {
  static compose: ((synthesisId: number) => void) | null = null;
  static openBox: ((item: ItemVo) => void) | null = null;
  static chooseFromBox: ((item: ItemVo) => void) | null = null;
  static useIdleReward: ((item: ItemVo) => void) | null = null;

  static reset(): void {
    ItemWindows.compose = ItemWindows.openBox = ItemWindows.chooseFromBox = ItemWindows.useIdleReward = null;
  }
}
