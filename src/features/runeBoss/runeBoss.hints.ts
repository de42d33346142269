import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { RuneBossModule } from './RuneBossModule';

export const hints: Hints = {
  journeys: [journey('RUNE_BOSS', 'RuneBossSelectScene/challengeBtn', 'attemptsView/addBtn', 'CommonBuyWin/buyBtn')],
  windows: { RuneBossScene: journey('RUNE_BOSS', 'RuneBossSelectScene/challengeBtn') },
  holdings: () => ({ runeBoss: RuneBossModule.ins.info }),
  // The dot stays while challenges are left.
  dots: { RuneBossScene: ['RuneBossScene/sweepBtn'] },
};
