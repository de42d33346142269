import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { TabItem, tabLooks } from '#ui/widgets/tabs/TabItem';

export interface SevenDaysTab {
  name: string;
  isSelected: boolean;
  isLit: boolean;
}

/** One of a day's three tabs. */
@component('SevenDaysTabBtn')
export class SevenDaysTabBtn extends bind(TabItem, {}, { w: 208 }) {
  protected override readonly looks = tabLooks('img_qrkh_yeqianxuanzhong', 'img_qrkh_yeqianweixuanzhong');

  setData({ name, isSelected, isLit }: SevenDaysTab): void {
    this.showTab(name, isSelected, isLit);
  }
}
