import { component } from '#engine/scene/ClassRegistry';
import type { LimitedGift, LimitedParser } from '#features/gifts/limit/LimitedParser';
import { LimitGiftParser } from '#features/gifts/limit/LimitGiftParser';
import { limitedGiftRows } from '#features/gifts/limit/limitedGifts';
import { WideGiftRow } from '#features/gifts/view/WideGiftRow';
import { openActivity } from '#features/lottery/common/openActivity';
import { ActivityBanner, type BannerLook } from '#model/cell/ActivityBanner';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { EventTab } from '../../shared/EventTab';

const UniverseInPurchaseGiftViewH = bind(
  EventTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    giftList: list(() => WideGiftRow, { empty: '活动已结束' }),
  },
  { w: 640, h: 1000 },
);

/** Bundles that an event sells, with all that is in them. */
@component('UniverseInPurchaseGiftView')
export class UniverseInPurchaseGiftView extends UniverseInPurchaseGiftViewH {
  override onInit(): void {
    this.banner.timeTF.setTemplate('刷新倒计时：$1');
  }

  override onSelectShow(uiId: string, look?: BannerLook): void {
    super.onSelectShow(uiId, look);
    this.giftList.scrollTo(0);
  }

  protected override redraw(): void {
    const parser = openActivity(this.uiId, LimitGiftParser);
    this.giftList.array = parser ? limitedGiftRows(parser, limitText) : [];
    this.banner.show({
      ...this.look,
      bestReward: parser?.newServiceGiftLos().at(-1)?.rewards?.item1st,
      endTime: parser?.endTime,
    });
  }
}

function limitText(parser: LimitedParser, { id }: LimitedGift): string {
  return `限购${parser.dailyResidueTimes(id)}/${parser.dailyTotalTimes(id)}次`;
}
