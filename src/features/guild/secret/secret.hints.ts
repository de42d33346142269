import { journey, SURE } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CorpsSceretModule } from './CorpsSceretModule';

export const hints: Hints = {
  journeys: [journey('CORPS_SECRET', 'attemptsView/addBtn', SURE), journey('CORPS_SECRET secretAsleep', 'openBtn')],
  holdings() {
    const { attackTimes, buyTimes, drawSegRewards, baseId } = CorpsSceretModule.ins.info;
    return { secretBoss: [attackTimes, buyTimes, drawSegRewards, baseId] };
  },
  dots: { CorpsSecretScene: ['CorpsSecretScene/attackBtn'] },
};
