// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import type { LimitedParser } from '#features/gifts/limit/LimitedParser';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { NewServiceGiftPairRow } from './NewServiceGiftPairRow';

const NewServiceGiftPairViewH = bind(
  CBaseView,
  { list: list(() => NewServiceGiftPairRow, { empty: '活动已结束' }) },
  { w: 376, h: 720 },
);

/** The goods of a gift activity, two in a row. Its holder calls `setParser` before it is shown. */
@component('NewServiceGiftPairView')
export class NewServiceGiftPairView extends NewServiceGiftPairViewH {
  private parser: LimitedParser | undefined;

  override regView(): void {
    watchActivities(this, this.showGoods);
  }

  override onShow(): void {
    this.showGoods();
    this.list.scrollTo(0);
  }

  setParser(parser: LimitedParser): void {
    this.parser = parser;
  }

  private showGoods(): void {
    if (!this.parser?.isOpen()) return;
    const goods = this.parser.newServiceGiftLos();
    this.list.array = Array.from({ length: Math.ceil(goods.length / 2) }, (_, at) => goods.slice(at * 2, at * 2 + 2));
  }
}
