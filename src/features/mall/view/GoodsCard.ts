import { CostItemComp } from '#model/cell/CostItemComp';
import { RewardCell } from '#model/cell/RewardCell';
import type { CostSO } from '#model/reward/CostSO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { button, image, label, redDot, stack, view } from '#ui/layout/pieces';

interface Offer {
  name: string;
  limit: string;
  /** What is paid from bag or wallet. */
  cost: CostSO | undefined;
  /** Stands on the button where there is no `cost`. */
  priceText: string;
  /** "5折"; empty for none. */
  discount: string;
  isSoldOut: boolean;
}

const GoodsCardH = bind(
  CBaseView,
  {
    nameTF: label('', { w: 160 }),
    rewBox: view(() => RewardCell),
    limitTF: label('', { w: 160, size: TypeSize.small, color: Look.fadedInk }),
    okBtn: button(
      ' ',
      { w: 156, h: 72, skin: 'btn_yellow' },
      {
        costView: view(() => CostItemComp, { x: 0, y: 0 }, { isPriceOnly: true }),
        priceTF: label('', { x: 0, y: 0, w: 120, size: TypeSize.large, ...ON_PICTURE }),
        redImg: redDot({ wtop: -4, wright: -4, visible: false }),
      },
    ),
    discountBox: stack(
      { wcenterX: -52, wtop: 48, w: 64, h: 36, angle: 12 },
      {
        discountImg: image(LookPicture.mainButton, { w: 72, h: 40, stretch: true }),
        discountTF: label('', { w: 56, size: TypeSize.small, color: Look.paper, bold: true }),
      },
    ),
    maskImg: image('ui_mask', { sidedAlign: 4, stretch: true, alpha: 0.6 }),
    outImg: image('seal_售罄', { x: 0, y: 32, w: 72, h: 108, angle: 12 }),
  },
  { frame: 'card', w: 180, h: 280, gap: 4, pad: 12 },
);

/** One goods of any shop. A shop's own card extends it, fills `rewBox` and answers `okBtn`; it may be wider. */
export class GoodsCard extends GoodsCardH {
  protected showOffer({ name, limit, cost, priceText, discount, isSoldOut }: Offer): void {
    this.nameTF.text = name;
    this.limitTF.text = limit;
    this.costView.visible = !!cost;
    if (cost) this.costView.setCost(cost);
    this.priceTF.text = cost ? '' : priceText;
    this.discountBox.visible = !!discount;
    this.discountTF.text = discount;
    this.maskImg.visible = this.outImg.visible = isSoldOut;
  }
}
