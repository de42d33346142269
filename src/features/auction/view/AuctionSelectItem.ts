import { component } from '#engine/scene/ClassRegistry';
import { AuctionSelectConfigLO } from '#tables/auction/AuctionSelectConfigLO';
import { bind } from '#ui/layout/bind';
import { TabItem } from '#ui/widgets/tabs/TabItem';

/** The tab of one category of goods. */
@component('AuctionSelectItem')
export class AuctionSelectItem extends bind(TabItem, {}, { w: 154 }) {
  setData(category: string, isSelected: boolean): void {
    this.showTab(AuctionSelectConfigLO.get(category)?.name ?? '暂无配置', isSelected);
  }
}
