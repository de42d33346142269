import { expect, test, vi } from 'vitest';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { DAY_MS } from '#framework/core/durations';
import { GuideMgr } from '#main/guides/GuideMgr';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { RewardSO } from '#model/reward/RewardSO';
import tasks from '#sandbox/features/task';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { TowerModule } from './TowerModule';

const gold = () => new RewardSO('0_1_1').parser?.getTotalNum() ?? 0;

async function open(...stages: string[]): Promise<void> {
  await game.login({ stages: ['veteran', ...stages] });
  await game.open('TOWER');
  await game.pass(1500);
}

test('a strong player skips to the next box, fights on from one victory to the next, and gets the box on the way', async () => {
  await open();
  expect(game.text('TowerEnterScene/startBtn')).toBe('快速战斗');
  game.tap('TowerEnterScene/startBtn');
  await game.closeRewards();
  expect(TowerModule.ins.passlevel).toBe(34);
  expect(game.player.stateOf(tasks).totals['TOWER_ATTACK'], 'each floor counts for the tasks').toBe(2);

  await game.pass(1500);
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  game.tap('TowerEnterScene/startBtn');
  // The next floor's box opens over the victory, which then counts down to the next battle.
  await game.untilSeen('BattleVictoryScene');
  await game.untilSeen('RewardListScene');
  await game.until(() => TowerModule.ins.passlevel === 36, 'the next victory');
  expect(TowerModule.ins.isBoxOpened(35)).toBe(true);
});

test('a player who skips sees only the result, and a hand that leads out of it while a task waits', async () => {
  await open('towerEnd');
  TowerModule.ins.updateDiff();
  game.tap('TowerEnterScene/skipBox/selectBtn');
  game.tap('TowerEnterScene/startBtn');
  await game.until(() => game.sees('BattleFailScene') || game.sees('BattleVictoryScene'), 'the result');
  expect(game.sees('RoundBattleUIRoom')).toBe(false);
  GuideMgr.ins.check(GuideSettingLO.getMultiOne(['template'], ['TrialTowerBattleGuide']), true);
  await game.untilSeen('GuideHandItem');
  game.tap('timeTF');
  await game.pass(500);
  expect([game.sees('BattleFailScene'), game.sees('BattleVictoryScene')]).toEqual([false, false]);
});

test('the hand leads from the main screen to the next floor', async () => {
  await game.login({ stages: ['veteran'] });
  await game.pass(1000);
  await followGuide('TrialTowerBattleGuide', 'gameplayBtn', 'GameplayListScene/itemTwo', 'TowerEnterScene/startBtn');
  await game.closeRewards();
});

test('at the end of a difficulty the player chooses the next one', async () => {
  await open('towerEnd');
  expect(game.text('TowerEnterScene/diffBtn/selectTF')).toBe('初登·已通关');
  game.tap('TowerEnterScene/startBtn');
  await game.pass(300);
  game.tap('险峰·新难度');
  await game.pass(300);
  expect([TowerModule.ins.curDiffLo?.name, game.text('TowerEnterScene/diffBtn/selectTF')]).toEqual(['险峰', '险峰']);
  expect(game.sees('TowerEnterScene/第1关')).toBe(true);
});

test('the reward of yesterday costs nothing at first, then more and more, and comes back at midnight', async () => {
  await open();
  game.tap('TowerEnterScene/rewardBtn');
  await game.untilSeen('TowerDailyRewardWin');
  await game.pass(400);
  const before = gold();
  for (const text of ['免费领取', '免费领取', '领取', '领取']) {
    expect(game.text('TowerDailyRewardWin/sureBtn')).toBe(text);
    game.tap('TowerDailyRewardWin/sureBtn');
    await game.closeRewards();
  }
  expect([game.text('TowerDailyRewardWin/sureBtn'), before - gold()]).toEqual(['明天再来', 150]);
  await game.skip(DAY_MS);
  await game.pass(1000);
  expect(game.text('TowerDailyRewardWin/sureBtn')).toBe('免费领取');
});

test('a player who comes back stronger is told that no battle is needed', async () => {
  await open();
  const button = 'TowerEnterScene/startBtn';
  const fight = vi.spyOn(PlayerModule.ins, 'fight', 'get').mockReturnValue(1);
  PlayerModule.ins.updateModel(PlayerMsg.PLAYER_FIGHT_CHANGE);
  await game.pass(200);
  expect(game.text(button)).toBe('挑战');
  fight.mockRestore();
  PlayerModule.ins.updateModel(PlayerMsg.PLAYER_FIGHT_CHANGE);
  await game.pass(200);
  expect(game.text(button)).toBe('快速战斗');
});

test('a floor that nobody has passed says so', async () => {
  await open();
  TowerModule.ins.updateTowerInfo({ levelId: 90 });
  await game.pass(300);
  game.tap('TowerEnterScene/infoBtn');
  await game.untilSeen('TowerStrategyInfoWin/尚无人通关此层');
});
