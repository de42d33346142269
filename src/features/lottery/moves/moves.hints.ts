import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  windows: {
    ZhaoshiLotteryPoolOddWin: journey('ZHAOSHI_MODULE_LOTTERY', 'probablityBtn'),
    ZhaoshiLotteryTenEffectScene: journey('ZHAOSHI_MODULE_LOTTERY', 'watchBtn'),
  },
};
