import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { TeamDungeonModule } from './TeamDungeonModule';

export const hints: Hints = {
  journeys: [
    journey(
      'JIANGHU_ORDER',
      'JiangHuOrderMainView/goBtn',
      'createTeamBtn',
      'TeamCreateNameWin/sureBtn',
      'attackBtn',
      'ConfirmWin/独自挑战',
    ),
  ],
  holdings: () => ({ bounties: TeamDungeonModule.ins.record }),
};
