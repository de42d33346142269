import { component } from '#engine/scene/ClassRegistry';
import { GiftRow, type GiftRowData } from '#features/activity/gift/GiftRow';
import type { CostSO } from '#model/reward/CostSO';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, image, label } from '#ui/layout/pieces';

export interface SevenDaysGiftData extends GiftRowData {
  /** What it would cost elsewhere. */
  listPrice: CostSO | undefined;
  chargeDesc: string;
}

const ICON_SIZE = 40;

const SevenDaysGiftItemH = bind(
  GiftRow,
  {
    listPriceBox: box(
      { x: 72, y: -24, w: 112, h: ICON_SIZE },
      {
        costImg: image('', { x: -36, y: 0, w: ICON_SIZE, h: ICON_SIZE }),
        costTF: label('', { x: 22, y: 0, w: 72, color: Look.fadedInk }),
        lineImg: image('ui_milestone', { x: 0, y: 0, w: 112, h: 3, angle: 8 }),
      },
    ),
    chargeDescTF: label('', { x: 68, y: -24, w: 120, size: TypeSize.small, color: Look.cinnabar }),
  },
  { w: 640 },
);

/** A gift of the seven days, with what speaks for it beside its button. */
@component('SevenDaysGiftItem')
export class SevenDaysGiftItem extends SevenDaysGiftItemH {
  override setData(gift: SevenDaysGiftData): void {
    super.setData(gift);
    const listPrice = gift.listPrice?.parser;
    this.chargeDescTF.text = gift.chargeDesc;
    this.listPriceBox.visible = !!listPrice;
    if (!listPrice) return;
    this.costImg.skin = listPrice.getShowImg(ICON_SIZE, ICON_SIZE);
    this.costTF.text = `${listPrice.amount}`;
  }
}
