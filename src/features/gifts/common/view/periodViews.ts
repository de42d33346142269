import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { UiId } from '#framework/UiId';
import type { Banner } from '#model/cell/ActivityBanner';
import { GiftListView } from '../../view/GiftListView';
import { CommonGiftParser } from '../CommonGiftParser';
import { commonGiftRows } from '../commonGifts';

/** All gifts of the one activity behind a UI id. */
abstract class PeriodGiftView extends GiftListView {
  protected abstract readonly uiId: string;
  protected abstract readonly looks: Banner;

  onUpdate(): void {
    this.onSelected();
  }

  protected override redraw(): void {
    const parser = ActivityModule.ins.getActivityByUiId(this.uiId, CommonGiftParser);
    if (parser?.isOpen()) {
      const bestReward = parser.giftLos().at(-1)?.rewards?.item1st;
      this.showGifts({ ...this.looks, bestReward, endTime: parser.endTime }, commonGiftRows(parser));
    } else this.showGifts(this.looks, []);
  }
}

/** The weekly gifts. */
@component('PeriodGiftWeekView')
export class PeriodGiftWeekView extends PeriodGiftView {
  protected override readonly uiId = UiId.PERIOD_GIFT_WEEK;
  protected override readonly looks: Banner = {
    slogan: '七日一市，过期不候',
    color: 'teal',
    emblem: 'swap-bag',
  };
}

/** The monthly gifts. */
@component('PeriodGiftMoonView')
export class PeriodGiftMoonView extends PeriodGiftView {
  protected override readonly uiId = UiId.PERIOD_GIFT_MOON;
  protected override readonly looks: Banner = {
    slogan: '一月一市，珍品上架',
    color: 'purple',
    emblem: 'moon',
  };
}
