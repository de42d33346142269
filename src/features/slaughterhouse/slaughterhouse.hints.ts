import { journey, REWARDS } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { AbattoirModule } from './AbattoirModule';

export const hints: Hints = {
  journeys: [journey('ABATTOIR', 'AbattoirScene/领取', REWARDS, 'AbattoirScene/成就', 'TaskRow/领取')],
  holdings: () => ({ slaughterhouse: [AbattoirModule.ins.curRank, AbattoirModule.ins.stages.dueIds] }),
};
