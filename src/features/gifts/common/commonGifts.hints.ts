import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const VIDEO_GIFT = journey('PERIOD_GIFT_DAILY', 'GiftRow#2/观看广告');

export const hints: Hints = {
  journeys: [VIDEO_GIFT],
  withoutButton: {
    'gifts of a period are bought as those of an activity':
      'PeriodGift.PURCHASE_FREE_GIFT PeriodGift.SELECT_REWARDS PeriodGift.CREATE_ORDER',
  },
};
