import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { EvilValleyModule } from './EvilValleyModule';

export const hints: Hints = {
  journeys: [
    journey('EVILVALLEY', 'EvilValleyBlockItem#2', 'EvilValleyBlockPreviewWin/挑战'),
    journey('EVILVALLEY', '扫荡', 'EvilValleySweepListItem#1/扫荡'),
    journey('EVILVALLEY', '成就', 'EvilValleyServerAchievementItem#1/领取'),
  ],
  windows: { EvilValleyTargetRewardWin: journey('EVILVALLEY', 'previewConditionBtn') },
  holdings: () => ({ evilValley: EvilValleyModule.ins.loginInfo }),
  withoutButton: { 'Its answer is shown nowhere.': 'EvilValley.GET_LINEUP_INFO' },
};
