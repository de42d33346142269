import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { AuctionModule } from '../AuctionModule';
import { AuctionMsg } from '../AuctionMsg';
import type { AuctionSiteVo } from '../AuctionSiteVo';
import { AuctionItemBg } from './AuctionItemBg';

const AuctionGoodsListH = bind(CBaseWin, {
  titleTF: title('拍卖记录'),
  recordList: list(() => AuctionItemBg, { h: 672, gap: 0, empty: '尚无拍品落槌' }),
});

/** The goods of a site that are settled. */
@component('AuctionGoodsList')
export class AuctionGoodsList extends AuctionGoodsListH {
  /** The site stays in sight when its auction has ended. */
  private site: AuctionSiteVo | undefined;

  override onInit(): void {
    this.recordList.renderHandler = (item, index) => item.setData(item.dataSource, index);
  }

  override regView(): void {
    this.regViewFun(AuctionModule.ins, [AuctionMsg.OnAuctionSellSuccess, AuctionMsg.OnAuctionChange], this.showRecord);
  }

  override onRefresh(site: AuctionSiteVo): void {
    this.site = site;
    this.showRecord();
    this.recordList.scrollTo(0);
  }

  private showRecord(): void {
    // A reconnection has made the site anew.
    const running = AuctionModule.ins.getAuctionSite(this.site?.type ?? '');
    if (running?.id === this.site?.id) this.site = running ?? this.site;
    this.recordList.array = this.site?.auctionList.filter(({ deal }) => deal);
  }
}
