import { component } from '#engine/scene/ClassRegistry';
import { TabItem } from '#ui/widgets/tabs/TabItem';
import type { BuildingTab } from '../buildingTabs';

/** One tab of a building's window. A locked one is grey. */
@component('InstallationTabItem')
export class InstallationTabItem extends TabItem {
  setData(tab: BuildingTab, isSelected: boolean, onTap: () => void): void {
    this.setWidth(200);
    this.showTab(tab.tabName, isSelected);
    this.isLocked = !tab.checkCanSelect();
    this.setTap(onTap);
  }
}
