import { component } from '#engine/scene/ClassRegistry';
import { LouLanUILimitConfigLO } from '#tables/loulan/LouLanUILimitConfigLO';
import { applySkin } from '../../shared/applySkin';
import { EventExchangeView } from '../../shared/EventExchangeView';
import type { EventGoodsCard } from '../../shared/EventGoodsCard';

/** The exchange of an edition. */
@component('LoulanLimitExchangeView')
export class LoulanLimitExchangeView extends EventExchangeView {
  protected override readonly soldOutText = '已售完';
  protected override readonly dressCard = (card: EventGoodsCard) =>
    applySkin(LouLanUILimitConfigLO.get(this.uiId), {
      itemBgImg: [card.decorImg, 'img_lldb_xiaoluotuo'],
      itemMaskImg: [card.maskImg, 'img_lldb_xsdh_hszz'],
      drawImg: [card.outImg, 'img_common_yigoumai'],
      LimitColor: [card.limitTF, '#765D48'],
    });

  override onInit(): void {
    this.banner.timeTF.setTemplate('剩余时间:$1');
  }

  protected override redraw(): void {
    super.redraw();
    applySkin(LouLanUILimitConfigLO.get(this.uiId), {
      bannerImg: [this.banner.bgImg, 'img_lldb_xsdh_bg01'],
      roleImg: [this.banner.emblemImg, 'img_lldb_xsdh_bg02'],
      dkImg: [this.banner.plateImg, 'img_lldb_xsdh_dk01'],
    });
  }
}
