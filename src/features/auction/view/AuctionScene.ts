import { component } from '#engine/scene/ClassRegistry';
import { ChatWin } from '#features/chat/view/ChatWin';
import { App } from '#framework/App';
import { FamousConfigSettingLO } from '#tables/famousBoss/FamousConfigSettingLO';
import { LayerType } from '#ui/layers/LayerType';
import { AuctionModule } from '../AuctionModule';
import { AuctionMsg } from '../AuctionMsg';
import type { AuctionSiteVo } from '../AuctionSiteVo';
import { AuctionState } from '../AuctionState';
import { ALL_GOODS, categoriesOf, goodsOf } from '../auctionShelves';
import { AuctionGoodsList } from './AuctionGoodsList';
import { AuctionSceneH } from './AuctionScene.h';

type SiteName = AuctionSiteVo | string | readonly SiteName[];

/** The goods of one auction. */
@component('AuctionScene')
export class AuctionScene extends AuctionSceneH {
  private type = '';
  private category = ALL_GOODS;

  /** Takes a site, its type, or either as the first of nested lists. */
  static override openUI(name: SiteName): void {
    const type = typeOf(name);
    if (AuctionModule.ins.getAuctionSite(type)) AuctionScene.openOn(LayerType.UI, type);
    else App.log.error('找不到拍卖行数据');
  }

  override onInit(): void {
    this.tabList.renderHandler = (item) => item.setData(item.dataSource, item.dataSource === this.category);
    this.tabList.selectHandler = (index) => this.select(this.tabList.getItem(index));
  }

  override regView(): void {
    this.regViewFun(AuctionModule.ins, Object.values(AuctionMsg), this.redraw);
  }

  override onShow(): void {
    this.addClick(this.closeBtn, this.closeSelf);
    this.addClick(this.chatBtn, () => ChatWin.openUI(FamousConfigSettingLO.FAMOUS_BOSS_CHANNEL_ID));
    this.addClick(this.recordBtn, () => this.site && AuctionGoodsList.openUI(this.site));
  }

  override onRefresh(type: string): void {
    this.type = type;
    this.select(ALL_GOODS);
  }

  private get site(): AuctionSiteVo | undefined {
    return AuctionModule.ins.getAuctionSite(this.type);
  }

  private select(category: string): void {
    this.category = category;
    this.redraw();
    this.goodsList.scrollTo(0);
  }

  private redraw(): void {
    const { site } = this;
    if (!site) {
      this.closeSelf();
      return;
    }
    const categories = categoriesOf(site.auctionList);
    if (!categories.includes(this.category)) this.category = ALL_GOODS;
    this.tabList.array = categories;
    this.goodsList.array = goodsOf(site.auctionList, this.category);
    this.timeTF.setTemplate(site.state === AuctionState.PREPARE ? '距离拍卖正式开启还有$1' : '拍卖$1后结束');
    this.timeTF.set(AuctionModule.ins.getStateTime(site.type));
  }
}

function typeOf(name: SiteName | undefined): string {
  if (typeof name !== 'object') return name ?? '';
  return 'type' in name ? name.type : typeOf(name[0]);
}
