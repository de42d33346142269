import { component } from '#engine/scene/ClassRegistry';
import { priceText } from '#features/payment/price';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, row, view } from '#ui/layout/pieces';
import type { DayPack, FirstGiftParser } from '../FirstGiftParser';
import { FirstGiftItem } from './FirstGiftItem';

const PackDaysViewH = bind(CBaseView, {
  dayBox: row(
    { w: 560, h: 272, gap: 8, live: true },
    { day1: view(() => FirstGiftItem), day2: view(() => FirstGiftItem), day3: view(() => FirstGiftItem) },
  ),
  buyBtn: button(' ', { w: 400, h: 104, size: 36, main: true }),
});

/** The first three days of a pack, and the button that buys it and later claims them. */
@component('PackDaysView')
export class PackDaysView extends PackDaysViewH {
  private shown: { parser: FirstGiftParser; pack: DayPack } | undefined;

  override onShow(): void {
    this.addClick(this.buyBtn, () => this.shown?.parser.buyOrClaim(this.shown.pack));
  }

  show(parser: FirstGiftParser, pack: DayPack): void {
    this.shown = { parser, pack };
    const days = parser.giftLos(pack.id);
    for (const [index, panel] of [this.day1, this.day2, this.day3].entries()) {
      const day = days[index];
      panel.visible = !!day;
      if (day) panel.show(day, parser.isDrawState(day));
    }
    const isBought = parser.isPurchase(pack.id);
    const isDue = parser.isRedPoint(pack.id);
    this.buyBtn.text = isDue ? '领取' : isBought ? '已领取' : priceText(pack.chargeId);
    this.buyBtn.gray = isBought && !isDue;
  }
}
