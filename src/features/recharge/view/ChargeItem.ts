import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { button, image, label, row, spine, stack } from '#ui/layout/pieces';
import type { ChargeOffer } from '../chargeOffers';

const ChargeItemH = bind(
  CBaseView,
  {
    bgImg: image('img_cz_chongzhidk', { sidedAlign: 0, stretch: true }),
    glowSpine: spine('chongzhi_pinzhi', { x: 0, y: 48, scale: 0.6 }),
    goodsImg: image('', { x: 0, y: 48, w: 120, h: 120 }),
    rewardBox: row(
      { x: 0, y: -36, h: 40, gap: 4, live: true },
      { rewardImg: image('', { w: 40, h: 40 }), amountTF: label('', { size: TypeSize.large }) },
    ),
    buyBtn: button(' ', { x: 0, y: -96, w: 156, h: 72, main: true }),
    bonusBox: stack(
      { x: 0, y: 120, w: 164, h: 36 },
      {
        bonusImg: image(LookPicture.mainButton, { w: 164, h: 40, stretch: true }),
        bonusTF: label('', { w: 124, size: TypeSize.small, color: Look.paper }),
      },
    ),
  },
  { w: 180, h: 284 },
);

/** One thing that the recharge window sells. */
@component('ChargeItem')
export class ChargeItem extends ChargeItemH {
  private offer: ChargeOffer | undefined;

  override onShow(): void {
    this.addClick(this.buyBtn, () => this.offer?.buy());
  }

  setData(offer: ChargeOffer): void {
    this.offer = offer;
    const { reward, glow } = offer;
    this.goodsImg.skin = offer.picture;
    this.rewardImg.skin = reward?.parser?.getShowImg(40, 40) ?? '';
    // Rounded to "1.2万", the larger sums would seem to buy less for the money.
    this.amountTF.text = reward ? StringUtil.num2Wan2(reward.amount) : '';
    this.buyBtn.text = offer.price;
    this.bonusBox.visible = !!offer.bonus;
    this.bonusTF.text = offer.bonus;
    this.glowSpine.visible = !!glow;
    if (glow) this.glowSpine.playAni(glow, true);
  }
}
