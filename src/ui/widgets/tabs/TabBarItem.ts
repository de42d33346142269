import { component } from '#engine/scene/ClassRegistry';
import { TabItem } from './TabItem';

/** One tab of a tab bar. */
@component('TabBarItem')
export class TabBarItem extends TabItem {
  setData(text: string, width: number, isSelected: boolean, isLit = false): void {
    this.setWidth(width);
    this.showTab(text, isSelected, isLit);
  }
}
