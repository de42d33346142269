import { component } from '#engine/scene/ClassRegistry';
import { GiftRow, type GiftRowData } from '#features/activity/gift/GiftRow';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';

const RichManLimitGiftItemH = bind(GiftRow, {
  videoImg: image('ui_emblem_film-projector', { wright: 124, wcenterY: -16, w: 40, h: 40 }),
});

/** A gift of dice. One for a video is free too, and shows what it asks. */
@component('RichManLimitGiftItem')
export class RichManLimitGiftItem extends RichManLimitGiftItemH {
  override setData(gift: GiftRowData): void {
    const isForVideo = gift.state === PurchaseState.ADVERTISEMENT;
    super.setData(isForVideo ? { ...gift, caption: '免费' } : gift);
    this.videoImg.visible = isForVideo && !AdvertisementModule.ins.isSpared;
  }
}
