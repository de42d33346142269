import { component } from '#engine/scene/ClassRegistry';
import { TabItem } from '#ui/widgets/tabs/TabItem';

/** One area in the list of servers. */
@component('ServerAreaTabItem')
export class ServerAreaTabItem extends TabItem {
  setData(name: string): void {
    this.showTab(name, false);
  }

  isSelect(isSelected: boolean): void {
    this.selected = isSelected;
  }
}
