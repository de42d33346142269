import { expect, test } from 'vitest';
import { game } from '#test/driver/GameDriver';
import { WeaponType } from '#ui/role/WeaponType';
import { HangBattleMgr } from '../../modes/hang/HangBattleMgr';
import type { UnitDataReport } from '../../sim/data/BattleRecords';
import { DamageState } from '../../sim/data/DamageState';
import { BulletPathType } from '../../sim/data/SkillEditorConfig';
import { UnitState } from '../../sim/data/UnitState';
import { BattleEvent } from '../base/BattleEvent';
import { BuiltInEffect } from '../base/BuiltInEffect';
import type { CHBattleScene } from '../idle/CHBattleScene';
import type { BattleActorBase } from './BattleActorBase';
import { BattleUnitHelper } from './BattleUnitHelper';
import { BezierMoveComp } from './BezierMoveComp';
import { FlowActor } from './FlowActor';
import { PartnerFollowComp } from './PartnerFollowComp';

/** Creates a room in which nothing happens by itself. */
async function quietRoom(): Promise<CHBattleScene> {
  await game.login({ idleBattle: true });
  const { serverBattle, clientBattle } = HangBattleMgr.ins;
  serverBattle?.pause();
  return clientBattle as CHBattleScene;
}

async function unit(room: CHBattleScene, data: Partial<UnitDataReport> = {}, id = 'D:test'): Promise<BattleActorBase> {
  const actor = room.unitMgr.createUnit({
    id,
    isAttack: false,
    data: {
      ...{ modelId: 1, baseId: null, weapon: null, state: 0, skillIds: [], isBoss: false, battleMAInfoVos: [] },
      ...{ type: 'MONSTER', attr: { HP: 100 }, initPoint: [200, -300], ...data },
    },
  }) as BattleActorBase;
  await game.until(() => !actor.spine?.isloading, 'its skeleton');
  return actor;
}

test.each([BulletPathType.StraightLine, BulletPathType.XYStart])(
  'a bullet of path %i starts ahead of the fire point and arrives once and in time',
  async (type) => {
    const bullet = (await quietRoom()).poolMgr.get(FlowActor);
    let arrivals = 0;
    const flight = {
      width: 20,
      bullet: { type, ctrl: [0.5, 0] as const, end: null, speed: 0.5, fireBone: null, hitType: 0 },
    };
    bullet.addActorComponent(BezierMoveComp).fire({ x: 0, y: 0 }, { x: 300, y: 0 }, flight, () => arrivals++);
    expect(bullet.x).toBeCloseTo(20);
    game.ms(660);
    expect(arrivals).toBe(0);
    game.ms(100);
    expect([arrivals, bullet.x]).toEqual([1, 300]);
  },
);

test('a move ends when both coordinates have arrived, and a rotation takes the shorter direction', async () => {
  const actor = await unit(await quietRoom());
  const ends: number[][] = [];
  actor.mover?.moveTo(300, -200, 100, () => ends.push([actor.x, actor.y]));
  actor.angle = 10;
  actor.mover?.moveSmallRotation(350, 400);
  game.ms(200);
  expect(ends).toEqual([[300, -200]]);
  expect(actor.angle).toBeCloseTo(360, 0);
});

test('a companion is as fast at 120 frames a second as at 60', async () => {
  const room = await quietRoom();
  const hero = room.unitMgr.attackPlayer as BattleActorBase;
  const companion = await unit(room);
  companion.addActorComponent(PartnerFollowComp).setFollow(hero);
  const placesOnTheWay = [60, 120].map((frameRate) => {
    game.frameMs = 1000 / frameRate;
    companion.x = hero.x - 800;
    game.ms(300);
    return companion.x - hero.x;
  });
  expect(placesOnTheWay[0]).toBeGreaterThan(-400);
  expect(placesOnTheWay[1]).toBeCloseTo(placesOnTheWay[0] as number, 0);
});

test('a role stands in the way for its weapon, at the product of its speeds', async () => {
  const { spine } = await unit(await quietRoom(), { attr: { HP: 1, HASTE: 0.5 } });
  spine?.load('role_jianxia_nan');
  await game.until(() => !spine?.isloading, 'the role');
  spine?.setWeaponType(WeaponType.qiang);
  spine?.playStand();
  spine?.setSpeedRate(1.5);
  spine?.setSpeedRate(2, true);
  expect([spine?.getCurrentAnim(), spine?.spineAni.playbackRate]).toEqual(['idle_changbing', 4.5]);
});

test('HP stays within its limits, and a broken shield leaves no effect', async () => {
  const room = await quietRoom();
  const { attrs, data } = await unit(room);
  const shields = () =>
    room.effectMgr.getEffect(data.id).filter((each) => each.data.loId === BuiltInEffect.HuDun).length;
  attrs?.updateAttrs({ HP: 30, SHIELD: 20 });
  const shown = shields();
  attrs?.updateAttrs({ SHIELD: 30 });
  expect([data.currentHP, data.shield, shields()]).toEqual([100, 50, shown]);
  attrs?.updateAttrs({ HP: -130, SHIELD: -70 }, 0, null, true);
  game.ms(1000);
  expect([data.currentHP, data.shield, shields(), shown > 0]).toEqual([0, 0, 0, true]);
});

test('close units show their words at different heights, and repeated words only once', async () => {
  const room = await quietRoom();
  const [one, other] = [await unit(room, {}, 'D:one'), await unit(room, { initPoint: [260, -300] }, 'D:other')];
  const heights = () => room.battleTextLayer.children.filter(({ name }) => name === 'StatePop').map(({ y }) => y);
  one.pops?.playState(DamageState.DODGE);
  other.pops?.playState(DamageState.BLOCK);
  expect(new Set(heights()).size).toBe(2);
  one.pops?.playState(DamageState.BLOCK);
  expect(heights()).toHaveLength(2);
});

test.each([
  ['fire that flares up on the fallen is told before he rises', [-120], [30, -200], 31],
  ['he is hurt again before the blow is told', [], [30, -5, -200], 26],
  ['he falls again before the blow is told', [], [-20, 1, -200], 0],
])('a bar with several changes at once, one of them to its end, is right: %s', async (_, before, after, left) => {
  const { attrs, data } = await unit(await quietRoom());
  for (const HP of before) attrs?.updateAttrs({ HP });
  attrs?.revive(1);
  for (const HP of after) attrs?.updateAttrs({ HP });
  expect(data.currentHP).toBe(left);
  game.ms(50);
  attrs?.updateAttrs({ HP: 50 });
  attrs?.updateAttrs({ HP: -10 });
  expect(data.currentHP).toBe(left + 40);
});

test.each([
  ['stays dead', false],
  ['is revived while it falls', true],
])('a unit that %s', async (_case, isRevived) => {
  const actor = await unit(await quietRoom());
  let deaths = 0;
  actor.on(BattleEvent.DIE, null, () => deaths++);
  actor.offAllCaller(actor.room.unitMgr);
  actor.states?.addUnitState(UnitState.DEATH);
  game.ms(200);
  if (isRevived) actor.states?.removeState(UnitState.DEATH);
  game.ms(4000);
  expect([deaths, actor.visible]).toEqual(isRevived ? [0, true] : [1, false]);
});

test('martial arts are grouped by their kind and ordered by their slot', async () => {
  await game.login();
  const art = (baseId: number, slotId: number) => ({ baseId, slotId, skillIds: [`MA_${baseId}`] });
  const { attackSkills, neiGong, skillMap } = BattleUnitHelper.getSkillMap([
    art(1, 3),
    art(2, 1),
    art(12, 1),
    art(6, 2),
  ]);
  expect(attackSkills.map(({ slotId }) => slotId)).toEqual([1, 2, 3]);
  expect(neiGong).toEqual([skillMap.get('MA_12')]);
});
