import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { TabItem, tabLooks } from '#ui/widgets/tabs/TabItem';
import type { Mall } from '../records';

/** The tab of one type of malls. */
@component('MallTypeTabItem')
export class MallTypeTabItem extends bind(TabItem, {}, { w: 144, h: 96 }) {
  protected override readonly looks = { ...tabLooks('img_btn_yjyq02', 'img_btn_yjyq01'), size: TypeSize.large };

  show(mall: Mall, isSelected: boolean): void {
    this.showTab(mall.name || mall.tabName, isSelected);
  }
}
