import { expect, test, vi } from 'vitest';
import { GameScreen } from '#engine/camera/GameScreen';
import { LocalSettings, SettingFlag } from '#model/settings/LocalSettings';
import { duel } from '#test/battle/duel';
import { RoomProbe } from '#test/battle/RoomProbe';
import { game } from '#test/driver/GameDriver';
import { placeOnScreen } from '#test/driver/middleOnScreen';
import { DamageState } from '../../sim/data/DamageState';
import {
  BulletPathType,
  EffectAddType,
  EffectFaceType,
  EffectLayerType,
  EffectPosType,
  EffectType,
  SkillEditorEffectCfg,
} from '../../sim/data/SkillEditorConfig';
import { UnitState } from '../../sim/data/UnitState';
import { SHBattleRoomMgr } from '../../sim/rooms/SHBattleRoomMgr';
import { BloodComp } from '../bars/BloodComp';
import { BuiltInEffect } from '../base/BuiltInEffect';
import { BattleCameraMode } from '../camera/BattleCameraMode';
import type { BattlePopItem } from '../pops/BattlePopItem';
import { CritDamagePop, DamagePop, HealPop, ShieldPop } from '../pops/numberPops';
import type { RoundActor } from '../round/RoundActor';
import { EffectCategory } from './EffectCategory';
import { SpaceEffectPlayer } from './players/SpaceEffectPlayer';

const SPARK = { res: 'fx_battle_blows', action: 'quan' };

/** Creates a duel without records, so that only the test's own effects are on the stage. */
async function stillDuel() {
  const probe = await RoomProbe.start();
  await probe.enter(duel());
  const { room } = probe;
  vi.spyOn(room.actionMgr, 'playAction').mockImplementation(async () => {});
  await game.until(() => !room.unitMgr.enemyPlayer?.spine?.isloading, 'the figures');
  room.effectMgr.clear();
  const hero = room.unitMgr.attackPlayer as RoundActor;
  const foe = room.unitMgr.enemyPlayer as RoundActor;
  const play = (fields: Partial<SkillEditorEffectCfg>, caster = hero, targets = [foe], adition = false) => {
    const cfg = Object.assign(new SkillEditorEffectCfg(), fields);
    room.effectMgr.playEffects('test', [cfg], caster, targets, EffectCategory.EFFECT, 1, adition);
    return room.effectMgr.getEffect(caster.unitId, EffectCategory.EFFECT).at(-1);
  };
  return { room, hero, foe, play };
}

test('every kind of effect ends by itself and leaves no node', async () => {
  const { room, play } = await stillDuel();
  const bullet = { type: BulletPathType.StraightLine, ctrl: null, end: null, speed: 2, fireBone: 'fire', hitType: 0 };
  const kinds: Partial<SkillEditorEffectCfg>[] = [
    { ...SPARK, delayTime: 100 },
    { ...SPARK, loop: true, playTime: [0, 500], addType: EffectAddType.Target },
    { ...SPARK, pos: EffectPosType.Center },
    { ...SPARK, action: 'unknown' },
    { ...SPARK, type: EffectType.BULLET, bullet },
    { ...SPARK, type: EffectType.BULLET, bullet, pos: EffectPosType.Through },
    { ...SPARK, type: EffectType.HIT },
    { type: EffectType.HIT },
    { ...SPARK, type: EffectType.Move, move: { angle: 0, speed: 1, time: 200, endAction: 'dao', circleRound: true } },
    { type: EffectType.Shake, shake: { amount: 5, distance: 8, shakeType: 0, interval: 20 } },
    { type: EffectType.Blowup, blowup: { points: [{ x: 10, y: 80, flyTime: 100, delayTime: 0 }], time: 100 } },
    { type: EffectType.SoundAnim },
    { type: EffectType.CameraAnim },
  ];
  const units = room.heroUnitLayer.children.length;
  for (const fields of kinds) play(fields);
  expect(room.effectMgr.size).toBeGreaterThan(8);
  await game.until(() => room.effectMgr.size === 0, 'the effects to end');
  expect([room.heroUnitLayer.children.length, room.effectUpLayer.children.length]).toEqual([units, 0]);
});

test('strong hits shake the scene, unless the player has switched this off', async () => {
  const { room, play } = await stillDuel();
  const { node } = room.shakeAnim;
  const isShaken = () => {
    const { x, y } = node;
    play({ type: EffectType.Shake, shake: { amount: 5, distance: 8, shakeType: 0, interval: 20 } });
    game.ms(50);
    return node.x !== x || node.y !== y;
  };
  expect(isShaken()).toBe(true);
  await game.pass(1000);
  LocalSettings.setFlag(SettingFlag.SHAKE, false);
  expect(isShaken()).toBe(false);
});

test('an effect ends when its unit leaves the stage', async () => {
  const { room, foe, play } = await stillDuel();
  play({ ...SPARK, type: EffectType.State });
  room.unitMgr.removeActor(foe);
  expect(room.effectMgr.size).toBe(0);
});

test('nothing starts in a paused room or for a hidden defender; removing a shield leaves other effects', async () => {
  const { room, hero, foe, play } = await stillDuel();
  expect(play({ ...SPARK, enemyHide: true }, foe)).toBeUndefined();
  room.pause();
  expect(play(SPARK)).toBeUndefined();
  room.resume();
  const own = play({ ...SPARK, enemyHide: true });
  room.effectMgr.playEffectById(hero, BuiltInEffect.HuDun);
  expect(room.effectMgr.size).toBe(2);
  room.effectMgr.removeEffectByEffectId(hero, BuiltInEffect.HuDun);
  expect(room.effectMgr.getEffect(hero.unitId)).toEqual([own]);
});

test('effects are placed and mirrored by their rules', async () => {
  const { room, hero, foe, play } = await stillDuel();
  const standing = { pos: EffectPosType.Role_UnStick, layer: EffectLayerType.EffectUp };
  const screen = { addType: EffectAddType.Battle, pos: EffectPosType.Screen_Top, layer: EffectLayerType.ScreenUp };
  const cases: [Partial<SkillEditorEffectCfg>, x: number, y: number, side: number][] = [
    [{}, 10, 20, 1],
    [{ faceType: EffectFaceType.Res }, -10, 20, -1],
    [{ addType: EffectAddType.Target }, -10, 20, -1],
    [standing, foe.x - 10, foe.y + 20, -1],
    [{ ...standing, addType: EffectAddType.Target, faceType: EffectFaceType.Dir }, hero.x + 10, hero.y + 20, 1],
    [screen, room.camera.x + 20, room.camera.y + 40, -1],
  ];
  for (const [fields, x, y, scaleX] of cases) {
    const node = play({ ...SPARK, offX: 10, offY: 20, ...fields }, foe, [hero])?.effects[0];
    expect([node?.x, node?.y, node?.scaleX]).toEqual([expect.closeTo(x), y, scaleX]);
  }
});

test.each([
  ['makes its target flinch', {}, false, 'hit'],
  ['that is taken in stride does not', {}, true, 'idle_dao'],
  ['without a reaction does not', { hitAction: 1 }, false, 'idle_dao'],
])('a hit %s', async (_what, fields, adition, animation) => {
  const { hero, foe, play } = await stillDuel();
  foe.spine?.playStand();
  play({ type: EffectType.HIT, ...fields }, hero, [foe], adition);
  expect(foe.spine?.getCurrentAnim()).toBe(animation);
});

test('slow motion and a cut-in restore the room’s speed, also when they are interrupted', async () => {
  const { room, play } = await stillDuel();
  const slow = { type: EffectType.SLOW, slow: { slowRate: 0.3, slowTime: 500 } };
  play(slow);
  game.ms(400);
  expect(room.timer.scale).toBe(0.3);
  game.ms(150);
  expect(room.timer.scale).toBe(1);
  play(slow);
  room.effectMgr.clear();
  expect(room.timer.scale).toBe(1);

  for (const end of [() => {}, () => room.effectMgr.clear()]) {
    play({ ...SPARK, type: EffectType.CutAnim });
    await game.until(() => room.timer.delta === 0, 'the cut-in');
    expect(SHBattleRoomMgr.ins.getRoom(room.battleType)?.isPause).toBe(true);
    end();
    await game.until(() => room.timer.delta > 0, 'the battle to go on');
    expect([room.effectMgr.size, SHBattleRoomMgr.ins.getRoom(room.battleType)?.isPause]).toEqual([0, false]);
  }
});

test('slow motion doesn’t reset the speed if a death has slowed the room meanwhile', async () => {
  const { room, play } = await stillDuel();
  play({ type: EffectType.SLOW, slow: { slowRate: 0.3, slowTime: 500 } });
  room.setSpeed(0.2, true);
  game.ms(600);
  expect(room.timer.scale).toBe(0.2);
});

test.each([
  ['lands', () => {}],
  ['lands when he dies up there', (foe: RoundActor) => foe.data.state.addState(UnitState.DEATH)],
  ['lands when the effect is cut short', (foe: RoundActor) => foe.room.effectMgr.clear()],
])('a unit that is thrown into the air, also twice, %s', async (_what, happen) => {
  const { foe, play } = await stillDuel();
  const ground = foe.y;
  const toss = {
    type: EffectType.Blowup,
    blowup: { points: [{ x: 0, y: -80, flyTime: 50, delayTime: 0 }], time: 300 },
  };
  play(toss);
  game.ms(100);
  expect([foe.y, foe.shadow?.y]).toEqual([ground + 80, -80]);
  play(toss);
  happen(foe);
  game.ms(600);
  expect([foe.y, foe.shadow?.y]).toEqual([ground, 0]);
});

test('the darkening leaves only caster and targets on the stage, and then shows the hidden units again', async () => {
  const { room, hero, foe } = await stillDuel();
  const shown = () => room.unitMgr.filter((unit) => unit.visible);
  const before = shown();
  room.effectMgr.playEffects('test', SpaceEffectPlayer.SpaceEffectConfig(300), hero, [foe], EffectCategory.SING);
  expect(before.length).toBeGreaterThan(2);
  expect(shown()).toEqual([hero, foe]);
  game.ms(350);
  expect([shown(), room.spaceLayer.visible]).toEqual([before, false]);
});

test('the camera moves smoothly to the middle of the players, and follows a single one', async () => {
  const { room, hero, foe } = await stillDuel();
  hero.x = 600;
  foe.x = 1000;
  room.camera.switchCamera(BattleCameraMode.customize);
  game.frames(2);
  expect(room.camera.x).toBeLessThan(400);
  game.ms(3000);
  expect(room.camera.x).toBeCloseTo(800, 0);
  room.unitMgr.removeActor(foe);
  game.frames(1);
  expect(room.camera.x).toBe(700);
});

test('numbers are stacked by kind, start again after nine, and return to the pool', async () => {
  const { room, foe } = await stillDuel();
  const shown = <T>(cls: new () => T) => room.battleTextLayer.children.flatMap((node) => node.getComponent(cls) ?? []);
  game.ms(1500);
  for (let hit = 0; hit < 10; hit++) foe.pops?.changeHp(-5);
  foe.pops?.changeHp(-82060, DamageState.CRITICAL);
  const heights = shown(DamagePop).map(({ y }) => y - foe.y);
  expect([heights[0], heights[8], heights[9]]).toEqual([230, 284, 230]);
  expect(shown(CritDamagePop).map(({ numTF, y }) => [numTF.text, y - foe.y])).toEqual([['b-8.20w', 230]]);
  game.ms(1100);
  expect(room.battleTextLayer.children).toEqual([]);
});

test('a number at the screen’s edge moves inwards, unless its unit is outside', async () => {
  const { room, hero, foe } = await stillDuel();
  room.camera.pause();
  hero.x = room.camera.x - 300;
  const shifts = [0, -10, 300].map((beyond) => {
    game.ms(1500);
    foe.x = room.camera.x + (beyond && GameScreen.visibleWidth / 2 + beyond);
    foe.pops?.changeHp(-1234);
    return room.battleTextLayer.getComponentInChildren(DamagePop)?.aside.x ?? Number.NaN;
  });
  expect(shifts.map((shift) => Math.sign(shift))).toEqual([0, -1, 0]);
});

test.each([-1, 1])('a critical number beside the screen’s edge is never cut off', async (side) => {
  const { room, foe } = await stillDuel();
  room.camera.pause();
  foe.x = room.camera.x + side * (GameScreen.visibleWidth / 2 - 10);
  foe.pops?.changeHp(-82060, DamageState.CRITICAL);
  const { numTF } = room.battleTextLayer.getComponentInChildren(CritDamagePop) as CritDamagePop;
  const edges = Array.from({ length: 20 }, () => {
    game.ms(16);
    return [0, 1].map((share) => placeOnScreen(numTF.node, share, 0.5).x);
  }).flat();
  // Without a screen the widths are estimates, and each number has a slightly different position.
  expect(Math.min(...edges)).toBeGreaterThan(-20);
  expect(Math.max(...edges)).toBeLessThan(GameScreen.visibleWidth + 20);
});

test('the damage of two fighters close to each other is shown at their backs', async () => {
  const { room, hero, foe } = await stillDuel();
  const sides = [400, 150].map((distance) => {
    foe.x = hero.x + distance;
    room.camera.updateImmediately();
    return [hero, foe].map((actor) => {
      game.ms(1500);
      actor.pops?.changeHp(-12);
      return Math.sign(room.battleTextLayer.getComponentInChildren(DamagePop)?.aside.x ?? Number.NaN);
    });
  });
  expect(sides).toEqual([
    [0, 0],
    [-1, 1],
  ]);
});

test('damage to a shield, damage to HP and healing are shown side by side', async () => {
  const { room, hero, foe } = await stillDuel();
  game.ms(1500);
  hero.x = foe.x - 130;
  room.camera.updateImmediately();
  foe.pops?.changeShield(-1178);
  foe.pops?.changeHp(-2203);
  foe.pops?.changeHp(1040);
  const placeOf = (kind: new () => BattlePopItem) => room.battleTextLayer.getComponentInChildren(kind)?.aside.x ?? 0;
  const lost = placeOf(DamagePop);
  expect([lost - placeOf(ShieldPop) > 80, placeOf(HealPop) - lost > 80]).toEqual([true, true]);
});

test('units hit at the same place have their numbers side by side', async () => {
  const { room, hero } = await stillDuel();
  const friend = room.unitMgr.filter((unit) => unit.isAttacker && unit !== hero)[0];
  game.ms(1500);
  friend?.pos(hero.x, hero.y);
  for (const unit of [hero, friend, hero]) unit?.pops?.changeHp(-12);
  const numbers = room.battleTextLayer.children.flatMap((node) => node.getComponent(DamagePop) ?? []);
  expect(numbers.map(({ aside }) => Math.sign(aside.x))).toEqual([-1, 1, -1]);
});

test('the head bar rises with a leaping fighter and comes down with him', async () => {
  const { hero } = await stillDuel();
  const barY = () => hero.getActorComponent(BloodComp)?.bloodView?.y ?? 0;
  hero.spine?.playStand();
  game.ms(300);
  const rest = barY();
  hero.spine?.playAnimOnEndRunStand('skill_3');
  await game.until(() => barY() > rest + 40, 'the bar to rise');
  game.ms(2000);
  expect(barY()).toBe(rest);
});

test.each([
  ['a plain blow', 'DAO_NORMAL', true],
  ['a great art', 'MA_8', false],
])('whether a martial art makes a unit react that is preparing %s', async (_what, skillId, flinches) => {
  const { hero, foe } = await stillDuel();
  await foe.getSkill(skillId).sing([hero.unitId]);
  void hero.getSkill('MA_2').play([{ owner: foe.unitId, curState: 0, mp: 0, values: null }]);
  await game.pass(100);
  expect(foe.spine?.isPlaying('hit')).toBe(flinches);
});
