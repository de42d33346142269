import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  windows: {
    ThousandLotteryPoolOddWin: journey('THOUSAND_LOTTERY', 'preBtn', 'oddBtn'),
    ThousandLotteryPoolWin: journey('THOUSAND_LOTTERY', 'preBtn'),
    ThousandLotteryTenWin: journey('THOUSAND_LOTTERY', 'item1/emptyImg'),
  },
};
