import { journey, SURE } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CorpsBossModule } from './CorpsBossModule';

export const hints: Hints = {
  journeys: [journey('CORPS_BOSS', 'buffBtn', SURE)],
  holdings() {
    const { ins } = CorpsBossModule;
    // While it is away, a new client knows nothing of it.
    const { assistFightTimes, boxInfo, challengeTimes, damage, drewAchieveIds } = (ins.checkIsOpen() && ins.info) || {};
    return { guildBoss: [assistFightTimes, boxInfo, challengeTimes, damage, drewAchieveIds] };
  },
  dots: { CorpsBossEnterScene: ['CorpsBossEnterScene/attackBtn'] },
  windows: { CorpsBossListWin: journey('CORPS_BOSS', 'rewBtn', 'RewardListScene/closeBox', 'rewBtn') },
};
