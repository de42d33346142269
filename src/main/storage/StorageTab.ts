import type { CBaseView } from '#ui/base/CBaseView';
import type { StorageData } from './StorageData';

/** Can hide a tab of a storage box whose function is open. Features extend it. */
export class StorageTab {
  protected button: CBaseView | undefined;
  protected entry: StorageData | undefined;

  /** Called when the tab bar has made a button for the tab. */
  init(button: CBaseView, entry: StorageData): void {
    this.button = button;
    this.entry = entry;
  }

  isShow(): boolean {
    return true;
  }
}
