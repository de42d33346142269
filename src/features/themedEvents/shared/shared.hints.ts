import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [journey('RICH_MAN_ACCUMULATE', 'lotteryBtnBox'), journey('RICHMAN_COOK', 'cookBtn')],
};
