import { expect, test, vi } from 'vitest';
import { DamagePop } from '#battle/view/pops/numberPops';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { InstallationMainScene } from '#features/homestead/map/InstallationMainScene';
import { PowerSavingMgr } from '#features/powerSaving/PowerSavingMgr';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { BattleModuleIdx } from '#net/protocol/BattleModuleIdx';
import { FamousBossModuleIdx as Idx } from '#net/protocol/FamousBossModuleIdx';
import { packed } from '#sandbox/battles/battleReport';
import worldBoss from '#sandbox/features/worldBoss';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '#sandbox/game/WorldClock';
import { duel } from '#test/battle/duel';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { recordTips } from '#test/recordTips';
import { FamousBossBattleScene } from './battle/FamousBossBattleScene';
import { FamousBossModule } from './FamousBossModule';
import { FamousBossNetCmd } from './FamousBossNetCmd';

const isFighting = () => BattleRoomMgr.ins.isFighting;

async function enter(): Promise<void> {
  await game.open('FAMOUS_BOSS');
  await game.untilSeen('FamousBossScene');
}

test('the announcement comes by itself, and leads into the event once that has begun', async () => {
  await game.login({ stages: ['veteran', 'bossGathering'] });
  const tips = recordTips();
  await game.untilSeen('FamousBossToFaceWin');
  await game.pass(500);
  expect(game.text('FamousBossToFaceWin/preTF')).toBe('准备中：');
  game.tap('FamousBossToFaceWin/toBtn');
  await game.pass(500);
  expect([tips.toasts.at(-1), game.sees('FamousBossToFaceWin')]).toEqual(['天魔尚未现身，每日20:00开启', true]);

  await game.skip(5 * MINUTE_MS);
  await game.pass(500);
  game.tap('FamousBossToFaceWin/toBtn');
  await game.untilSeen('FamousBossScene');
  const life = () => Number.parseFloat(game.text('FamousBossScene/hpTF'));
  await game.until(() => life() < 100, 'the boss to be wounded');
  await game.until(() => game.sees('FamousBossScene/FamousBossMessageItem#3'), 'the log to grow');
  expect(life()).toBeGreaterThan(90);
});

test('a player who falls pays or waits, and one who leaves comes back without another challenge', async () => {
  await game.login({ stages: ['veteran', 'bossStarted', 'bossDeadly'] });
  BattleRoomMgr.ins.setSpeedType('TOWER', 3);
  const partClouds = vi.spyOn(App.tips, 'mapClose');
  await enter();
  expect(partClouds).toHaveBeenCalled();
  const { ins } = FamousBossModule;
  await game.untilSeen('FamousBossResurrectWin/resurrectBtn');
  game.tap('FamousBossResurrectWin/resurrectBtn');
  await game.untilGone('FamousBossResurrectWin');
  expect([ins.enterVo?.nextReviveTime, game.sees('FamousBossScene/resurrectBtn')]).toEqual([0, false]);

  await game.tapWhenSeen('FamousBossResurrectWin/closeBtn');
  await game.untilGone('FamousBossResurrectWin');
  game.tap('FamousBossScene/quitBtn');
  await game.untilGone('FamousBossScene');
  expect([isFighting(), ins.enterVo?.deathTimes]).toEqual([false, 2]);
  await enter();
  expect([isFighting(), ins.challengeTimes]).toEqual([true, 2]);
  expect(FamousBossBattleScene.current?.timer.scale, 'the speed of all players').toBe(1);
  await game.until(() => !game.sees('FamousBossScene/resurrectBtn'), 'the player to rise by himself');

  // The line is down while the event ends.
  game.player.world.cutLines();
  await game.skip(30 * MINUTE_MS);
  await game.tapWhenSeen('ConfirmWin/返回');
  await game.untilGone('FamousBossScene');
  expect([isFighting(), BattleRoomMgr.ins.getBattleRoom('FAMOUS_BOSS_PVE')]).toEqual([false, undefined]);
});

test('the fight makes room for the map of another place, and is seen again on the way back', async () => {
  await game.login({ stages: ['veteran', 'bossStarted'] });
  await enter();
  await game.open('INSTALLATION');
  await game.untilSeen('PlantSoilItem');
  expect(isFighting()).toBe(false);
  InstallationMainScene.closeUI();
  await game.untilSeen('FamousBossScene');
  expect(isFighting()).toBe(true);
});

test('after another fight the boss is seen again, but not before its end, even if the place of that fight closes', async () => {
  await game.login({ stages: ['veteran', 'bossStarted'] });
  await enter();
  await game.open('TOWER');
  const shown = () => BattleRoomMgr.ins.getCurrentScene()?.battleType;
  BattleRoomMgr.ins.enter(duel());
  await game.until(() => shown() === 'TEST', 'the other fight');
  await game.pass(500);
  App.gui.closeUI(App.gui.nowScene);
  await game.pass(500);
  expect(shown()).toBe('TEST');
  await game.tapWhenSeen('BattleSpineResultWin');
  await game.until(() => shown() === 'FAMOUS_BOSS_PVE', 'the boss');
  expect(game.sees('FamousBossScene/quitBtn')).toBe(true);
});

test('a fight that begins on the way to the boss has the screen to itself, and then he is seen', async () => {
  await game.login({ stages: ['veteran', 'bossStarted'] });
  MainUIMgr.ins.openFun('FAMOUS_BOSS');
  BattleRoomMgr.ins.enter(duel('TOWER'));
  await game.until(() => !!FamousBossBattleScene.current?.bossData, 'the boss');
  await game.pass(500);
  expect(FamousBossBattleScene.current?.active).toBe(false);
  BattleRoomMgr.ins.clearRoom('TOWER');
  await game.untilSeen('FamousBossScene/quitBtn');
  await game.pass(100);
  expect([BattleRoomMgr.ins.getCurrentScene()?.battleType, FamousBossBattleScene.current?.active]).toEqual([
    'FAMOUS_BOSS_PVE',
    true,
  ]);
});

test('a scene or a fight over the boss may end while the screen sleeps: after that he is seen, with his buttons', async () => {
  await game.login({ stages: ['veteran', 'bossStarted'] });
  await enter();
  const shown = () => BattleRoomMgr.ins.getCurrentScene()?.battleType;
  const wakeAfter = async (end: () => void) => {
    PowerSavingMgr.open();
    end();
    await game.pass(500);
    PowerSavingMgr.close();
    await game.until(() => shown() === 'FAMOUS_BOSS_PVE', 'the boss');
    expect(game.sees('FamousBossScene/quitBtn')).toBe(true);
  };
  await game.open('TOWER');
  await game.pass(500);
  await wakeAfter(() => App.gui.closeUI(App.gui.nowScene));
  BattleRoomMgr.ins.enter(duel('TOWER'));
  await game.until(() => shown() === 'TOWER', 'the other fight');
  await game.pass(500);
  await wakeAfter(() => BattleRoomMgr.ins.clearRoom('TOWER'));
});

test('a device that sleeps from one event into the next wakes to the end of the first, and can join the second', async () => {
  await game.login({ stages: ['veteran'] });
  await game.skip(10 * HOUR_MS + MINUTE_MS);
  await enter();
  game.player.world.cutLines();
  await game.sleep(DAY_MS);
  await game.tapWhenSeen('ConfirmWin/返回');
  await game.untilGone('FamousBossScene');
  expect(FamousBossModule.ins.challengeTimes).toBe(3);
  await enter();
  await game.until(() => FamousBossModule.ins.challengeTimes === 2, 'the new fight');
});

test('a player who paid to rise while the line broke is seen to stand, and to fall again', async () => {
  await game.login({ stages: ['veteran', 'bossStarted', 'bossDeadly'] });
  await enter();
  await game.untilSeen('FamousBossResurrectWin/resurrectBtn');
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.REVIVE, at: 'reply' });
  game.tap('FamousBossResurrectWin/resurrectBtn');
  await game.untilGone('FamousBossResurrectWin');
  const isHere = () => !!FamousBossBattleScene.current?.unitMgr.isHere(game.player.id);
  await game.until(isHere, 'the player to stand');
  await game.untilSeen('FamousBossResurrectWin/resurrectBtn');
  expect(isHere()).toBe(false);
});

test('a player who falls while changing the lineup pays nothing unseen', async () => {
  await game.login({ stages: ['veteran', 'bossStarted', 'bossDeadly'] });
  await enter();
  game.tap('FamousBossScene/lineupBtn');
  await game.untilSeen('FamousBossResurrectWin/resurrectBtn');
  await game.pass(100);
  game.tapAt(middleOnScreen(game.node('FamousBossResurrectWin/resurrectBtn')));
  await game.pass(WAY_MS + 100);
  expect(FamousBossModule.ins.enterVo?.nextReviveTime).toBeGreaterThan(0);
  game.tap('FamousBossResurrectWin/resurrectBtn');
  await game.untilGone('FamousBossResurrectWin');
});

test('a player who leaves the event is gone', async () => {
  await game.login({ stages: ['veteran', 'bossStarted'] });
  await enter();
  const crowd = () => FamousBossBattleScene.current?.unitMgr;
  const others = () =>
    crowd()?.filter(({ isAttacker, attached }) => isAttacker && attached.info?.playerId !== game.player.id);
  await game.until(() => !!others()?.length, 'the crowd');
  const playerId = others()?.[0]?.attached.info?.playerId ?? 0;
  const record = packed(game.player.world, { type: 'EXIT_SCENE', owner: null, time: 0, playerId });
  game.player.push(BattleModuleIdx.MODULE, BattleModuleIdx.PUSH_BATTLE_REPORT, record);
  await game.until(() => !crowd()?.isHere(playerId), 'the other to leave');
});

test('a player who comes after the death of the boss finds the others all over the place', async () => {
  await game.login({ stages: ['veteran', 'bossEnding'] });
  await game.skip(47_000);
  await enter();
  const actors = () => FamousBossBattleScene.current?.unitMgr.filter(() => true) ?? [];
  await game.until(() => actors().length > 5, 'the crowd');
  expect([actors().some(({ isAttacker }) => !isAttacker), game.text('FamousBossScene/hpTF')]).toEqual([false, '0%']);
  expect(Math.max(...actors().map(({ x }) => x))).toBeGreaterThan(0);
  await game.untilSeen('FamousBossScene/天魔伏诛');
});

test('players who fight side by side read of each other', async () => {
  await game.login({ stages: ['veteran', 'bossStarted'] });
  const { world } = game.player;
  const other = world.createPlayer('other.1_2', '陆青衣', 1001);
  world.welcome(other);
  worldBoss.answers?.[Idx.ATTACK_BOSS]?.(other.stateOf(worldBoss), undefined, other);
  const begin = vi.spyOn(BattleRoomMgr.ins, 'pushBattleInitInfo');
  await enter();
  const units = begin.mock.calls[0]?.[0]?.fighterVos.flatMap((fighter) => fighter.units ?? []) ?? [];
  const types = new Set(units.map(({ unitModelInfo }) => unitModelInfo.unitType));
  expect([...types], 'no companion, whose attacks would stop all others').toEqual(['PLAYER']);
  const log = () => FamousBossModule.ins.enterVo?.historyVoQueue ?? [];
  await game.until(() => log().some(({ attackerName }) => attackerName === other.name), 'the hit of the other');
});

test('nobody pays to rise once the boss has fallen', async () => {
  await game.login({ stages: ['veteran', 'bossEnding', 'bossDeadly'] });
  await game.skip(30_000);
  await enter();
  await game.untilSeen('FamousBossResurrectWin/resurrectBtn');
  await game.untilSeen('FamousBossScene/天魔伏诛');
  await game.untilGone('FamousBossResurrectWin');
  const { nextReviveTime = 0 } = FamousBossModule.ins.enterVo ?? {};
  expect([nextReviveTime > game.player.world.now(), game.sees('FamousBossScene/resurrectBtn')]).toEqual([true, false]);
  const { toasts } = recordTips();
  FamousBossNetCmd.ins.revive();
  await game.until(() => toasts.length > 0, 'the refusal');
  expect(toasts[0]).toMatch('天魔已伏诛');
});

test("the player's own blows are told before the boss, those of the others behind him", async () => {
  await game.login({ stages: ['veteran', 'bossStarted'] });
  await enter();
  await game.until(() => !!FamousBossBattleScene.current?.unitMgr.attackPlayer, 'the player to run in');
  const room = FamousBossBattleScene.current as FamousBossBattleScene;
  const { boss, attackPlayer } = room.unitMgr;
  vi.spyOn(room.actionMgr, 'playAction').mockImplementation(async () => {});
  game.ms(2000);
  for (const casterId of [attackPlayer?.unitId, 'A2']) boss?.attrs?.changeHP(-10, 0, casterId);
  game.ms(400);
  const numbers = room.battleTextLayer.children.flatMap((node) => node.getComponent(DamagePop) ?? []);
  expect(numbers.map(({ aside }) => Math.sign(aside.x))).toEqual([-1, 1]);
});

test('a hit earns as much more as the scene says', async () => {
  await game.login({ stages: ['veteran', 'bossEnding'] });
  await enter();
  expect(game.sees('FamousBossScene/此刻积分×2')).toBe(true);
  const score = () => FamousBossModule.ins.enterVo?.score ?? 0;
  await game.until(() => score() > 0, 'the first hit');
  // Without the rate a hit earns 149 at most, every other second.
  const before = score();
  await game.pass(20_000);
  expect(score() - before).toBeGreaterThan(10 * 149);
});

test('a player who stays in the game over night has new challenges', async () => {
  await game.login({ stages: ['veteran', 'bossStarted', 'bossNoChallenges'] });
  await game.until(() => FamousBossModule.ins.challengeTimes === 0, 'the counts of the day');
  await game.skip(DAY_MS / 2);
  await game.until(() => FamousBossModule.ins.state === 'Wait', 'the dates of the next event');
  await game.skip(FamousBossModule.ins.schedule.startTime - game.player.world.now());
  await game.until(() => FamousBossModule.ins.isOpen && FamousBossModule.ins.challengeTimes === 3, 'the next event');
});
