// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import type { LimitedGift } from '#features/gifts/limit/LimitedParser';
import { OneTimeOnlyMallGoodsItem } from '#features/gifts/limit/view/OneTimeOnlyMallGoodsItem';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat } from '#ui/layout/pieces';

const NewServiceGiftPairRowH = bind(
  CBaseView,
  { contentBox: repeat(() => OneTimeOnlyMallGoodsItem, { flow: 'row', gap: 16, w: 376, justify: 'start' }) },
  { flow: 'stack', w: 376, h: 280 },
);

/** One or two goods side by side. */
@component('NewServiceGiftPairRow')
export class NewServiceGiftPairRow extends NewServiceGiftPairRowH {
  setData(pair: readonly LimitedGift[]): void {
    this.contentBox.show(pair, (item, goods) => item.setData(goods));
  }
}
