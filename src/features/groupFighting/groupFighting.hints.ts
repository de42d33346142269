import { journey, SURE } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { GroupFightingModule } from './GroupFightingModule';

export const hints: Hints = {
  journeys: [
    journey('GROUP_FIGHTING', 'rewardDetailBtn'),
    journey('GROUP_FIGHTING', 'rewardBtn', '领取'),
    journey('GROUP_FIGHTING', 'worshipBtn', 'topOne/worshipBtn'),
    journey('GROUP_FIGHTING', 'shortcutBtn', 'plusTenBtn', 'GroupFightingUseQuickWin/matchBtn', SURE),
  ],
  holdings: () => ({ groupFighting: GroupFightingModule.ins.player }),
  withoutButton: {
    'the season is known without entering it': 'GroupFighting.ENTER',
    'a search that has found somebody sends it; the play loses it': 'GroupFighting.ATTACK',
  },
};
