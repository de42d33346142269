import hang from '#sandbox/features/hang';
import { journey, meanwhile, REWARDS } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import type { Hints } from '#test/hints';
import { MainBossAutoAttackAnim } from './boss/MainBossAutoAttackAnim';
import { HangMgr } from './HangMgr';
import { HangChapterIntroScene } from './stages/HangChapterIntroScene';

const comeBack = [
  meanwhile(() => Object.assign(game.player.stateOf(hang), { offlineIdleMinute: 150 })),
  () => HangMgr.ins.openOfflineIdleReward(() => {}),
];

export const hints: Hints = {
  journeys: [
    journey(
      'main',
      'chpaterBox',
      'sweepBtn',
      'HangSweepWin/sweepBtn',
      REWARDS,
      'HangSweepWin/sweepBtn',
      REWARDS,
      'HangSweepWin/sweepBtn',
    ),
    journey('main', ...comeBack, 'OfflineIdleRewardWin/drawBtn'),
  ],
  windows: {
    HangBattleEffVictoryScene: journey('main chapterEnd', 'HangBossBtn', 'MainBossEnterWin/挑战'),
    HangChapterIntroScene: journey('main', () => HangChapterIntroScene.openUI(() => {})),
    HangSweepWin: journey('main', 'HangBossBtn', 'sweepBtn'),
    MainBossAutoAttackAnim: journey('main', () => MainBossAutoAttackAnim.openUI()),
    MainBossEnterWin: journey('main', 'HangBossBtn'),
    MainLineEquipOddWin: journey('main', 'HangBossBtn', 'qualityKImg'),
    VerntureWin: journey('MAINLINE_PASS_ENTER farBehind', 'pointFour'),
  },
};
