import { OrderModule } from '#features/payment/OrderModule';
import { journey, REWARDS } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [
    journey('WELFARE_BOX', 'SignView/第9天', 'NoRemindConfirmWin/sureBtn'),
    journey(
      'WELFARE_BOX',
      'SignView/第10天',
      REWARDS,
      () => OrderModule.ins.createOrder(1, 1),
      'TestPayWin/okPayBtn',
      'SignView/第10天',
    ),
  ],
  dots: { SignView: ['SignDayItem/lightImg'] },
};
