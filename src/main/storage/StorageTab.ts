import type { CBaseView } from '#ui/base/CBaseView';
import type { StorageData } from './StorageData';

/** Says whether a tab of a storage box is shown although its function is open. Features extend it. */
export class StorageTab {
  protected button: CBaseView | undefined;
  protected entry: StorageData | undefined;

  /** The tab bar has made a button for it. */
  init(button: CBaseView, entry: StorageData): void {
    this.button = button;
    this.entry = entry;
  }

  isShow(): boolean {
    return true;
  }
}
