import { beforeEach, expect, test, vi } from 'vitest';
import { duel } from '#test/battle/duel';
import { RoomProbe } from '#test/battle/RoomProbe';
import { sampleFighter } from '#test/battle/sampleLineup';
import { game } from '#test/driver/GameDriver';
import type { BattleFighterVo } from '../../sim/data/BattleInitInfo';
import type { BattleRecord } from '../../sim/data/BattleRecords';
import { UnitState } from '../../sim/data/UnitState';
import { BattleRoomMgr } from '../room/BattleRoomMgr';

let probe: RoomProbe;

// The fighters do nothing by themselves, as the test sends all records.
beforeEach(async () => {
  probe = await RoomProbe.start();
  await probe.enter(duel('TOWER'));
  BattleRoomMgr.ins.pause('TOWER');
});

function tell(type: BattleRecord['type'], owner: string | null, fields: object = {}): void {
  probe.room.addReport({ type, owner, time: 0, ...fields } as BattleRecord);
}

const actor = (id: string) => probe.room.unitMgr.getActorById(id);

function stranger(unitId: string): BattleFighterVo {
  const fighter = sampleFighter(11, 'D');
  const units = fighter.units.slice(0, 1).map((unit) => ({ ...unit, id: unitId }));
  return { ...fighter, id: 'D', playerId: 77, modelInfo: { name: '木高峰' }, units };
}

test('the boss’s HP from the server is shown, unless he is dead', async () => {
  tell('BOSS_HP', 'D1', { hp: 1234 });
  expect(game.text('enemyInfoView/hpTF')).toBe('1234');
  tell('DEATH', 'D1');
  await game.until(() => actor('D1')?.visible === false, 'the boss to fade');
  tell('BOSS_HP', 'D1', { hp: 99 });
  expect([actor('D1')?.data.currentHP, actor('D1')?.visible]).toEqual([1234, false]);
});

test('a summoned fighter gets the panel of his side and attacks the other player', () => {
  tell('SUMMON', 'D1', { units: [{ id: 'D20' }], fighterVo: stranger('D20') });
  expect(game.text('enemyInfoView/nameTF')).toBe('木高峰');
  expect([actor('D20')?.attached.target?.unitId, actor('D20')?.visible]).toEqual(['A1', true]);
});

test('a fighter who joins gets an actor, and the room is asked to remove one who leaves', () => {
  const removeFighter = vi.fn();
  probe.room.unitMgr.removeFighter = removeFighter;
  tell('JOIN_SCENE', null, { fighterVo: stranger('D20') });
  tell('EXIT_SCENE', null, { playerId: 77 });
  expect([actor('D20')?.parent, removeFighter.mock.calls]).toEqual([probe.room.heroUnitLayer, [[77]]]);
});

test('a companion leaves even if the cast is never released', async () => {
  tell('SKILL_SING', 'A2', { skillId: 'XK_1', skillTargets: ['D1'] });
  await game.pass(1000);
  expect(actor('A2')?.visible).toBe(true);
  await game.pass(4000);
  expect([actor('A2')?.visible, actor('A1')?.visible]).toEqual([false, true]);
});

test('a late hit restores neither the MP that its target has spent since nor a stun that has ended', async () => {
  const mp = () => Number(game.text('enemyInfoView/mpTF'));
  const full = mp();
  tell('SKILL_EFFECT', 'A1', {
    ...{ skillId: 'MA_5', mp: 900 },
    targets: [{ owner: 'D1', curState: UnitState.STUN, mp: full, values: null }],
  });
  tell('BUFF', 'D1', { buffId: 'STUN', alterType: 'REMOVE', removeState: UnitState.STUN });
  tell('SKILL_SING', 'D1', { skillId: 'MA_3', mp: full - 100, anger: 0, skillTargets: ['A1'] });
  await game.pass(2000);
  expect([mp(), actor('D1')?.data.state.has(UnitState.STUN)]).toEqual([full - 100, false]);
  tell('ADD_ATTRS', 'D1', { attrChange: { MP: 130 } });
  expect(mp()).toBe(full);
});

test('who has fallen before a skip and is revived in the skipped part stands behind the result', async () => {
  tell('DEATH', 'A1');
  await game.until(() => actor('A1')?.visible === false, 'the hero to fade');
  BattleRoomMgr.ins.skip('TOWER');
  const { isDie, visible, alpha } = actor('A1') ?? {};
  expect({ isDie, visible, alpha }).toEqual({ isDie: false, visible: true, alpha: 1 });
});

test('after a skip no buff and no shield is left, and a companion no longer hides the hero', async () => {
  tell('BUFF', 'D1', { buffId: 'STUN', alterType: 'ADD', addState: UnitState.STUN });
  tell('ADD_ATTRS', 'D1', { attrChange: { SHIELD: 500 } });
  tell('SKILL_SING', 'A3', { skillId: 'XK_2', skillTargets: ['D1'] });
  await game.until(() => actor('A1')?.visible === false, 'the companion to begin');
  BattleRoomMgr.ins.skip('TOWER');
  const { cornerMark, shield, state } = actor('D1')?.data ?? {};
  expect([cornerMark?.size, shield, state?.has(UnitState.STUN)]).toEqual([0, 0, false]);
  expect([actor('A1')?.visible, game.sees('enemyInfoView/BattleBuffIconItem')]).toEqual([true, false]);
});
