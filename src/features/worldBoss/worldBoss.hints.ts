import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { FamousBossModule } from './FamousBossModule';

export const hints: Hints = {
  journeys: [journey('FAMOUS_BOSS bossStarted bossDeadly', 'FamousBossResurrectWin/resurrectBtn')],
  holdings: () => ({ worldBoss: FamousBossModule.ins.challengeTimes }),
  withoutButton: { 'Nobody can be robbed by hand.': 'FamousBoss.ATTACK_PVP' },
};
