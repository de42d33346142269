import { component } from '#engine/scene/ClassRegistry';
import { TabBarItem } from '#ui/widgets/tabs/TabBarItem';

/** One of many tabs that scroll sideways. */
@component('DebugTabItem')
export class DebugTabItem extends TabBarItem {
  declare dataSource: { name: string };

  show(isSelected: boolean): void {
    this.setData(this.dataSource.name, this.w, isSelected);
  }
}
