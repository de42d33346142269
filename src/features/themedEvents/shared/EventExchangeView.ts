import { component } from '#engine/scene/ClassRegistry';
import { LimitGiftParser } from '#features/gifts/limit/LimitGiftParser';
import { openActivity } from '#features/lottery/common/openActivity';
import { ActivityBanner, type BannerLook } from '#model/cell/ActivityBanner';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { type EventGoods, EventGoodsCard } from './EventGoodsCard';
import { EventTab } from './EventTab';

const EventExchangeViewH = bind(
  EventTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    giftList: list(() => EventGoodsCard, { grid: true, empty: '活动已结束' }),
  },
  { w: 640, h: 1000 },
);

/** The shop of an event, whose goods are limited by the day and in all. */
@component('EventExchangeView')
export class EventExchangeView extends EventExchangeViewH {
  override onSelectShow(uiId: string, look?: BannerLook): void {
    super.onSelectShow(uiId, look);
    this.giftList.scrollTo(0);
  }

  /** Gives each card the look of its event. */
  protected readonly dressCard: EventGoods['dress'];
  protected readonly soldOutText: string = '已购买';

  protected override redraw(): void {
    const parser = openActivity(this.uiId, LimitGiftParser);
    const { dressCard: dress, soldOutText } = this;
    const gifts = parser?.newServiceGiftLosSort() ?? [];
    const goods: EventGoods[] = parser ? gifts.map((gift) => ({ parser, gift, soldOutText, dress })) : [];
    this.giftList.array = goods;
    this.banner.show({
      ...this.look,
      bestReward: goods.find(({ gift }) => gift.specImg)?.gift.rewards?.item1st,
      endTime: parser?.endTime,
    });
  }
}
