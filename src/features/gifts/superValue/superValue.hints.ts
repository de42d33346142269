import { journey, receive, SURE } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [journey('SUPER_VALUE', receive('2_4701_100'), 'DailyChargeWin/￥1', SURE)],
};
