import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { InstallationStoreView } from '../../buildings/view/InstallationStoreView';
import { PlantStoreSeedView } from './PlantStoreSeedView';
import { PlantStoreView } from './PlantStoreView';

/** The granary: fruits, seeds, and what the buildings yield. */
@component('PlantStoreWin')
export class PlantStoreWin extends tabbedWindow(1000) {
  override onShow(): void {
    this.comView.setData([
      new TabData(UiId.LINGTIAN_STORE_PRODUCT, PlantStoreView),
      new TabData(UiId.LINGTIAN_STORE_SEED, PlantStoreSeedView),
      new TabData(UiId.INSTALLATION_OUTPUT, InstallationStoreView),
    ]);
  }
}
