import { component } from '#engine/scene/ClassRegistry';
import { RebateTag } from '#features/activity/gift/RebateTag';
import { priceText } from '#features/payment/price';
import type { Id } from '#framework/requests/Commands';
import { DateUtil } from '#framework/time/DateUtil';
import { rewardRow } from '#model/cell/pieces';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { box, button, countdown, image, repeat, view } from '#ui/layout/pieces';
import type { TabLooks } from '#ui/widgets/tabs/TabItem';
import { GiftShowcase } from '../../view/GiftShowcase';
import { PriceTabs } from '../../view/PriceTabs';
import type { MysticGiftGroup } from '../MysticGiftGroup';
import { MysticGiftNetCmd } from '../MysticGiftNetCmd';
import type { MysticGiftVo } from '../MysticGiftVo';

const TAB_LOOKS: TabLooks = {
  selected: { skin: 'img_smlb_zbjl_xuanzhong', color: '#FEFFE0' },
  plain: { skin: 'img_smlb_zbjl_weixuanzhong', color: '#B2B0BB' },
};

/** A dot for each pack, under the one that is shown. */
@component('MysticGiftDot')
class MysticGiftDot extends bind(CBaseView, { dotImg: image('', { w: 16, h: 16 }) }, { w: 16, h: 16 }) {}

const MysticStyleOneWinH = bind(CBaseView, {
  headBox: box(
    { w: 560, h: 320 },
    {
      showcase: view(() => GiftShowcase, { x: 0, y: 0 }),
      rebateTag: view(() => RebateTag, { x: -160, y: 0, angle: 6, scale: 1.6 }),
      plateImg: image(LookPicture.plate, { x: -136, y: -104, w: 232, h: 44, stretch: true }),
      timeTF: countdown('$1后消失', {
        x: -136,
        y: -104,
        w: 208,
        color: Look.paper,
        format: DateUtil.chineseCountDown2,
      }),
    },
  ),
  rewardBox: rewardRow({ hasNames: true }),
  tabs: view(() => PriceTabs),
  dotBox: repeat(() => MysticGiftDot, { flow: 'row', w: 560, h: 16, gap: 12 }),
  buyBtn: button(' ', { w: 256, main: true }),
});

/** One group of mystic gifts: the pack that is chosen, and tabs for the others. */
@component('MysticStyleOneWin')
export class MysticStyleOneWin extends MysticStyleOneWinH {
  /** The pack on the screen. */
  private giftId: Id | undefined;

  override onShow(): void {
    this.addClick(this.buyBtn, () => this.giftId !== undefined && MysticGiftNetCmd.ins.order(this.giftId));
  }

  override onHide(): void {
    this.giftId = undefined;
  }

  /** The pack that is shown stays while the group offers it. */
  setData(group: MysticGiftGroup, chosenId = this.giftId): void {
    const gift = group.getCurrentGift(chosenId);
    this.giftId = gift?.onlyId;
    if (!gift) return;
    const offers = group.getOffers();
    const tabOf = (offer: MysticGiftVo) => ({
      text: priceText(offer.config.chargeGoodsId),
      isSelected: offer === gift,
      onSelect: () => this.setData(group, offer.onlyId),
    });
    this.tabs.visible = this.dotBox.visible = offers.length > 1;
    this.tabs.show(offers.map(tabOf), TAB_LOOKS);
    this.dotBox.show(offers, (dot, offer) => {
      dot.dotImg.skin = offer === gift ? 'img_smlb_zbjl_dian02' : 'img_smlb_zbjl_dian01';
    });
    this.showGift(gift);
  }

  private showGift({ config, endTime }: MysticGiftVo): void {
    const [picture = '', skeleton] = config.bgSkin.split(':');
    this.showcase.show({ color: 'purple', titleImg: config.titleImg, picture, skeleton });
    this.rewardBox.array = config.rewards?.list;
    this.rebateTag.text = config.discountsDesc;
    this.buyBtn.text = priceText(config.chargeGoodsId);
    this.timeTF.set(endTime);
    fitView(this.node);
  }
}
