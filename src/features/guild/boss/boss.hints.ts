import { journey, SURE } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CorpsBossModule } from './CorpsBossModule';

export const hints: Hints = {
  journeys: [journey('CORPS_BOSS', 'buffBtn', SURE)],
  holdings() {
    const { assistFightTimes, boxInfo, challengeTimes, damage, drewAchieveIds } = CorpsBossModule.ins.info ?? {};
    return { guildBoss: [assistFightTimes, boxInfo, challengeTimes, damage, drewAchieveIds] };
  },
  dots: { CorpsBossEnterScene: ['CorpsBossEnterScene/attackBtn'] },
  windows: { CorpsBossListWin: journey('CORPS_BOSS', 'rewBtn', 'RewardListScene/closeBox', 'rewBtn') },
};
