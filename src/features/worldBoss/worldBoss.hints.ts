import { MainUIMgr } from '#framework/MainUIMgr';
import { journey } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import type { Hints } from '#test/hints';
import { FamousBossModule } from './FamousBossModule';

const untilFallen = () => game.pass(10_000);

const TO_BATTLE = journey('main bossStarted', () => MainUIMgr.ins.openFun('FAMOUS_BOSS'));

export const hints: Hints = {
  journeys: [
    TO_BATTLE,
    journey('FAMOUS_BOSS bossStarted bossDeadly', untilFallen, 'FamousBossResurrectWin/resurrectBtn'),
  ],
  windows: {
    FamousBossScene: TO_BATTLE,
    FamousBossToFaceWin: journey('FAMOUS_BOSS_TOFACE bossGathering'),
  },
  holdings: () => ({ worldBoss: FamousBossModule.ins.challengeTimes }),
  withoutButton: { 'Nobody can be robbed by hand.': 'FamousBoss.ATTACK_PVP' },
};
