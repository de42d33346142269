import { journey, SURE } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CorpsModule } from '../CorpsModule';
import { CorpsSceretModule } from './CorpsSceretModule';

export const hints: Hints = {
  journeys: [journey('CORPS_SECRET', 'attemptsView/addBtn', SURE), journey('CORPS_SECRET secretAsleep', 'openBtn')],
  holdings() {
    const { attackTimes, buyTimes, drawSegRewards, baseId } = CorpsSceretModule.ins.info;
    // Like the guild's boxes, these are known again with the next guild.
    return { secretBoss: CorpsModule.ins.hasCrops && [attackTimes, buyTimes, drawSegRewards, baseId] };
  },
  dots: { CorpsSecretScene: ['CorpsSecretScene/attackBtn'] },
};
