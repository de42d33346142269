import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  windows: {
    CommonRankRewardWin: journey('THEME_BOX', '试炼', 'rewardBtn'),
    RankingWin: journey('DARK_SINGLE', 'rankBtn'),
  },
};
