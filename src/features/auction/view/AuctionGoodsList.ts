import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import type { AuctionSiteVo } from '../AuctionSiteVo';
import { AuctionItemBg } from './AuctionItemBg';

const AuctionGoodsListH = bind(CBaseWin, {
  titleTF: title('拍卖记录'),
  recordList: list(() => AuctionItemBg, { h: 672, gap: 0, empty: '尚无拍品落槌' }),
});

/** The goods of a site that are settled. */
@component('AuctionGoodsList')
export class AuctionGoodsList extends AuctionGoodsListH {
  override isShowPopText = true;

  override onInit(): void {
    this.recordList.renderHandler = (item: AuctionItemBg, index) => item.setData(item.dataSource, index);
  }

  override onRefresh(site: AuctionSiteVo): void {
    this.recordList.array = site.auctionList.filter(({ deal }) => deal);
    this.recordList.scrollTo(0);
  }
}
