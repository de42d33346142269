import { StorageTab } from '#main/storage/StorageTab';
import { openPlate } from '../TurntableParser';

/** A tab that is no activity of its own: it is there while the plate is. */
export class UniverseAchTabBtn extends StorageTab {
  override isShow(): boolean {
    return !!openPlate();
  }
}
