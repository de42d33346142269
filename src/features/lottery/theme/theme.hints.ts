import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  withoutButton: { "no window offers the rewards for a theme's points": 'Lottery.DRAW_THEME_REWARD' },
  windows: {
    ThemeLotteryLimitGiftWin: journey('THEME_BOX', 'giftBtn'),
    ThemeLotteryTrialAddWin: journey('THEME_BOX', '试炼', 'deployAddBox'),
    ThemeLotteryUpStarGrandWin: journey('THEME_BOX', '升星', 'changeBtn'),
  },
};
