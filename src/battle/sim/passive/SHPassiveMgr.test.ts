import { expect, test } from 'vitest';
import { BattleStage, type StageSetup } from '#test/battle/BattleStage';
import { SHBattleContext } from '../core/SHBattleContext';
import type { SHUnit } from '../unit/SHUnit';
import { SHPassiveMgr } from './SHPassiveMgr';

/** A passive that steals some MP in each of its phases if the hit deals damage. */
const THIEF = { type: 'SUCK_MP', phases: ['EFFECT_ADJUST'], content: '1,1', times: 99 };

function run(stage: BattleStage, owner: SHUnit = stage.attacker): string[] {
  const context = new SHBattleContext();
  context.addValue(stage.defender, 'HP', -10);
  const told = stage.told('PASSIVE').length;
  SHPassiveMgr.execPassive(owner, owner, stage.defender, context, 'EFFECT_ADJUST');
  return stage
    .told('PASSIVE')
    .slice(told)
    .map(({ passiveId }) => `${passiveId}`);
}

const withPassives = (passives: NonNullable<StageSetup['passives']>) =>
  new BattleStage({ passives, attacker: { passiveIds: passives.map(({ id }) => id) } });

test('passives run by priority, equal ones in the order in which they were added, and later ones last', () => {
  const stage = withPassives([
    { ...THIEF, id: 'a', priority: 5 },
    { ...THIEF, id: 'b', priority: 9 },
    { ...THIEF, id: 'c', priority: 5 },
  ]);
  expect(run(stage)).toEqual(['b', 'a', 'c']);
  SHPassiveMgr.addPassive(stage.defender, stage.attacker, new SHBattleContext(), 'b');
  expect(run(stage)).toEqual(['b', 'a', 'c', 'b']);
});

test('a passive has limited uses, a cooldown, and one roll for its chance', () => {
  const stage = withPassives([
    { ...THIEF, id: 'once', times: 1 },
    { ...THIEF, id: 'slow', cd: 1000 },
    { ...THIEF, id: 'sure', pro: 1 },
  ]);
  stage.run(33);
  expect(run(stage)).toEqual(['once', 'slow', 'sure']);
  expect(run(stage)).toEqual(['sure']);
  stage.run(1000);
  const { random } = stage.scene;
  const next = Object.assign(Object.create(Object.getPrototypeOf(random)), random);
  expect(run(stage)).toEqual(['slow', 'sure']);
  // One random number for each PRO condition, and one for the chance of the row.
  for (let i = 0; i < 3; i++) next.next();
  expect(random.state).toBe(next.state);
});

test('a passive that finds nothing to do doesn’t lose a use', () => {
  const stage = withPassives([{ ...THIEF, id: 'once', times: 1 }]);
  stage.defender.attrs.setMP(0);
  expect(run(stage)).toEqual([]);
  stage.defender.attrs.setMP(9);
  expect(run(stage)).toEqual(['once']);
});

test('equal buffs share one passive, and the end of the last removes it', () => {
  const stage = withPassives([{ ...THIEF, id: 'p' }]);
  const { defender } = stage;
  const context = new SHBattleContext();
  const add = () => SHPassiveMgr.addPassiveByBuff(stage.attacker, defender, context, 'p', 'buff');
  const remove = () => SHPassiveMgr.removePassiveByBuff(stage.attacker, defender, context, 'p', 'buff');
  const state = add();
  expect([state?.caster, add()]).toEqual([stage.attacker, state]);
  remove();
  expect(defender.passives.anyPassiveStateByType('SUCK_MP')).toBe(state);
  remove();
  expect(defender.passives.anyPassiveStateByType('SUCK_MP')).toBeUndefined();
  expect(remove()).toBeNull();
});

test('immortals act one after the other', () => {
  const stage = new BattleStage({ passives: [{ ...THIEF, id: 'p' }] });
  for (const id of [7, 8]) {
    const state = stage.attacker.passives.addPassive('p');
    Object.assign(state ?? {}, { immortal: true, originId: id });
  }
  expect(run(stage)).toEqual([]);
  stage.run(3000);
  expect(run(stage)).toEqual(['p']);
  expect(stage.told('PASSIVE')).toMatchObject([{ originId: 7 }]);
});
