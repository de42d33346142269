import { journey, SURE } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { GroupFightingModule } from './GroupFightingModule';

const SERIES = ['shortcutBtn', 'plusTenBtn', 'GroupFightingUseQuickWin/matchBtn', SURE];

export const hints: Hints = {
  journeys: [
    journey('GROUP_FIGHTING', 'rewardDetailBtn'),
    journey('GROUP_FIGHTING', 'rewardBtn', '领取'),
    journey('GROUP_FIGHTING', 'worshipBtn', 'topOne/worshipBtn'),
    journey('GROUP_FIGHTING', ...SERIES),
  ],
  windows: {
    GroupFightingQuickBattleMatchWin: journey('GROUP_FIGHTING', 'matchBtn'),
    GroupFightingVictoryUpStageScene: journey('GROUP_FIGHTING', 'matchBtn'),
    GroupFightingQuickBattleRecordWin: journey('GROUP_FIGHTING', ...SERIES),
  },
  holdings: () => ({ groupFighting: GroupFightingModule.ins.player }),
  withoutButton: {
    'the season is known without entering it': 'GroupFighting.ENTER',
    'a search that has found somebody sends it; the play loses it': 'GroupFighting.ATTACK',
  },
};
