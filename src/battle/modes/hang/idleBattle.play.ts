import { expect, test, vi } from 'vitest';
import { GameScreen } from '#engine/camera/GameScreen';
import { Label } from '#engine/text/Label';
import { PowerSavingMgr } from '#features/powerSaving/PowerSavingMgr';
import { App } from '#framework/App';
import { AppInfo } from '#framework/device/AppInfo';
import { MainUIMgr } from '#framework/MainUIMgr';
import { LoadingScene } from '#login/flow/view/LoadingScene';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { leftAfterFighting } from '#test/battle/leftAfterFighting';
import { game } from '#test/driver/GameDriver';
import { placeOnScreen } from '#test/driver/middleOnScreen';
import { ScreenMetrics } from '#ui/layers/ScreenMetrics';
import { SHPartnerCreateComp } from '../../sim/scene/SHPartnerCreateComp';
import { RoleAnimName } from '../../view/figure/RoleAnimName';
import type { CHBattleScene } from '../../view/idle/CHBattleScene';
import { CHInitBattleLayerTask } from '../../view/idle/CHInitBattleLayerTask';
import { DamagePop } from '../../view/pops/numberPops';
import { BattleRoomMgr } from '../../view/room/BattleRoomMgr';
import { ChapterRun } from './ChapterRun';
import { HangBattleHelper } from './HangBattleHelper';
import { HangBattleMgr } from './HangBattleMgr';
import { HangModule } from './HangModule';
import { HangNetCmd } from './HangNetCmd';

async function watch(): Promise<CHBattleScene> {
  await game.login({ idleBattle: true });
  return HangBattleMgr.ins.clientBattle as CHBattleScene;
}

const kills = () => HangBattleMgr.ins.debugCounters.killCount;

test('a new player sees monsters fall and drop, gains experience, and beats the first boss', async () => {
  const room = await watch();
  expect(HangBattleMgr.ins.checkAttack()).toBe(false);
  await game.untilSeen('RewardDropItem/iconImg');
  await game.until(() => HangBattleMgr.ins.checkAttack(), 'the boss to be ready');
  await game.until(() => PlayerModule.ins.playerExp > 0, 'experience');
  HangNetCmd.ins.attack();
  await game.until(() => BattleRoomMgr.ins.isFighting && !room.active, 'the battle');
  const battle = BattleRoomMgr.ins.getCurrentScene();
  await game.until(() => !!battle?.isFinished, 'its end');
  battle?.data.resultCfg?.closeResult();
  await game.until(() => room.active, 'the idle battle to be back');
  expect([HangModule.ins.blocksId, HangBattleMgr.ins.checkAttack()]).toEqual([1, false]);
});

test('the game opens with its hero, and a landscape that was loaded in vain is released', async () => {
  const figures: unknown[] = [];
  const { closeUI } = LoadingScene;
  vi.spyOn(LoadingScene, 'closeUI').mockImplementation(function (this: typeof LoadingScene) {
    figures.push(HangBattleMgr.ins.clientBattle?.unitMgr.attackPlayer?.spine?.spineAni.spine.isReady);
    closeUI.call(this);
  });
  await watch();
  expect(figures).toContain(true);
  const isThere = () => App.loader.get('jiangnan_bg1') !== null;
  await CHInitBattleLayerTask.preLoadMap(2);
  expect(isThere()).toBe(true);
  await CHInitBattleLayerTask.dropMap(2);
  expect(isThere()).toBe(false);
});

test('the hero never stands idle before a monster within reach', async () => {
  const { unitMgr } = await watch();
  let idleFrames = 0;
  let longest = 0;
  for (let frame = 0; frame < 3600; frame++) {
    game.frames(1);
    const hero = unitMgr.attackPlayer;
    const isFaced = unitMgr.getEnemys().some((monster) => !monster.isDie && monster.x - (hero?.x ?? 0) < 212);
    idleFrames = isFaced && !hero?.curSkill ? idleFrames + 1 : 0;
    longest = Math.max(longest, idleFrames);
  }
  expect(longest).toBeLessThan(60);
});

test('at eight frames a second the hero keeps running instead of starting anew with each frame', async () => {
  const { spine } = (await watch()).unitMgr.attackPlayer ?? {};
  if (!spine) throw new Error('No hero');
  game.frameMs = 125;
  const play = vi.spyOn(spine, 'playAnim');
  game.ms(10_000);
  const runs = play.mock.calls.filter(([name]) => name === RoleAnimName.RUN).length;
  expect(runs).toBeGreaterThan(0);
  expect(runs).toBeLessThan(10);
});

test.each([
  [720, 1280],
  [768, 1024],
])('on %i × %i the damage numbers of a monster at the side are beside the buttons there', async (width, height) => {
  const room = await watch();
  GameScreen.setWindow(width, height);
  App.appInfo.event(AppInfo.ONSCREENRESIZE);
  const monsters = () => room.unitMgr.filter((unit) => !unit.isAttacker && !unit.isDie);
  await game.until(() => monsters().length > 0, 'a monster');
  const [monster] = monsters();
  monster?.pos(room.camera.x + ScreenMetrics.relStageW / 2 - 60, monster.y);
  monster?.pops?.changeHp(-20500);
  game.ms(150);
  const numbers = room.battleTextLayer.children.flatMap((node) => node.getComponent(DamagePop)?.numTF.node ?? []);
  const edges = numbers.map((number) => placeOnScreen(number, 1, 0.5).x);
  expect(edges).not.toEqual([]);
  expect(Math.max(...edges)).toBeLessThan((GameScreen.visibleWidth + ScreenMetrics.relStageW) / 2 - 80);
});

test('behind a window the monsters still give rewards, and no coins are thrown', async () => {
  await watch();
  await game.open('BACKPACK');
  const before = kills();
  await game.until(() => kills() > before + 3 || game.sees('RewardDropItem'), 'kills');
  expect(game.sees('RewardDropItem')).toBe(false);
});

test('a new chapter removes the monsters, changes the landscape and sends its own monsters', async () => {
  const room = await watch();
  HangModule.ins.vo.blocksId = 9;
  HangModule.ins.attackBack(true);
  const monsters = () => room.unitMgr.getEnemys().map(({ data }) => Math.floor(Number(data.modelId) / 100));
  await game.until(() => !!room.battleMap.roadLayer.tiles[0]?.name.startsWith('jiangnan_'), 'the new landscape');
  await game.until(() => room.unitMgr.attackPlayer?.x === ChapterRun.END_X, 'the hero to arrive');
  await game.until(() => monsters().length > 0, 'the first wave');
  expect(new Set(monsters())).toEqual(new Set([12]));
});

test('in power-saving mode a new chapter begins at once', async () => {
  const room = await watch();
  PowerSavingMgr.isPowerSaving = true;
  HangModule.ins.attackBack(true, null, 10);
  game.frames(2);
  expect(room.battleMap.roadLayer.tiles[0]?.name).toMatch(/^jiangnan_/);
  expect(room.unitMgr.getEnemys().some((monster) => !monster.isDie)).toBe(true);
});

test('a strong player’s companion fights, also far down the road, and never leaves the screen', async () => {
  await game.login({ stages: ['veteran'], idleBattle: true });
  const [hero, companion] = HangBattleMgr.ins.clientBattle?.unitMgr.getAttackers() ?? [];
  await game.until(() => (hero?.x ?? 0) > 4000, 'a long way');
  await game.until(() => !!companion?.curSkill, 'a cast');
  let farthest = 0;
  for (let frame = 0; frame < 1200; frame++) {
    game.frames(1);
    farthest = Math.max(farthest, (hero?.x ?? 0) - (companion?.x ?? 0));
  }
  expect(farthest).toBeLessThan(260);
});

test('a new companion keeps up with the hero', async () => {
  const room = await watch();
  const { serverBattle } = HangBattleMgr.ins;
  SHPartnerCreateComp.getPartnerData = () => ({ ...HangBattleHelper.getPlayerData(), type: 'PARTNER', modelId: 201 });
  serverBattle?.updatePlayerInfo();
  game.ms(3000);
  const [hero, companion] = room.unitMgr.getAttackers();
  const lag = () => Math.abs((hero?.x ?? 0) - 150 - (companion?.x ?? 0));
  const start = hero?.x ?? 0;
  await game.until(() => (hero?.x ?? 0) > start + 600 && !!hero?.spine?.isPlaying('run'), 'a long run');
  expect(lag()).toBeLessThan(20);
  serverBattle?.pause();
  game.ms(3000);
  expect(lag()).toBeLessThan(20);
});

test('levels reached behind a window are announced after it closes, one by one', async () => {
  const room = await watch();
  HangBattleMgr.ins.serverBattle?.pause();
  await game.open('BACKPACK');
  PlayerModule.ins.vo.level += 2;
  PlayerModule.ins.updateModel(PlayerMsg.PLAYER_LEVEL_CHANGE);
  game.ms(5000);
  const label = room.unitMgr.attackPlayer?.getChildByName('label')?.getComponent(Label);
  expect(label?.text).toBe('');
  MainUIMgr.ins.closeAllWinReturnToMainScene();
  await game.until(() => label?.text === '2级', 'the first level');
  await game.until(() => label?.text === '3级', 'the second level');
});

test('after minutes of fighting, nothing is left when the field has been cleared', async () => {
  const room = await watch();
  const before = await leftAfterFighting(1);
  expect(await leftAfterFighting(3)).toBeLessThanOrEqual(before);
  // The one timer that stays moves the wing with the hero.
  expect([room.effectMgr.size, room.timer.size, room.unitMgr.getEnemys()]).toEqual([0, 1, []]);
});
