import { expect, test } from 'vitest';
import { BattleStage, type StageSetup } from '#test/battle/BattleStage';
import { complaints } from '#test/battle/complaints';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import { SHTempInfoKey } from '../core/SHTempInfoKey';
import { SHBuffMgr } from './SHBuffMgr';

const BUFF = { id: 'B', effectType: 'SILENCE', group: 'g', layer: 3 };

function stageWith(row: object, setup: StageSetup = {}) {
  const stage = new BattleStage({ ...setup, buffs: [{ ...BUFF, ...row }, ...(setup.buffs ?? [])] });
  const { attacker, defender } = stage;
  const context = new SHBattleContext();
  const add = (id = 'B') => SHBuffMgr.addBuff(attacker, defender, id, context);
  const told = () => stage.told('BUFF').map(({ alterType, time }) => [alterType, time]);
  return { stage, attacker, defender, context, add, told };
}

test('a timed buff ends after its time, or later if it was delayed', () => {
  const { stage, add, told } = stageWith({ buffType: 'TIME', time: 5000 });
  const state = add();
  stage.run(1000);
  state?.delay(2000);
  stage.run(7000);
  expect(told()).toEqual([
    ['ADD', 0],
    ['REMOVE', 7000],
  ]);
});

test('a repeating buff ends with its last tick; a delay adds one tick, and a refresh restores all', () => {
  const { stage, add, told } = stageWith({ buffType: 'REPEAT', time: 1000, effectTimes: 3 });
  const heard: unknown[] = [];
  stage.scene.on(SHEventType.BUFF_END, {}, () => heard.push('end'));
  stage.scene.on(SHEventType.REMOVE_BUFF, {}, () => heard.push('removed'));
  const state = add();
  state?.delay(1);
  stage.run(2010);
  expect(state?.exceTimes).toBe(2);
  state?.refresh();
  stage.run(3100);
  expect(told()).toEqual([
    ['ADD', 0],
    ['REMOVE', 5000],
  ]);
  expect(heard).toEqual(['end', 'removed']);
});

test('a full group loses its oldest buff before the new one comes', () => {
  const { stage, add, defender } = stageWith({ buffType: 'ONCE', layer: 2 });
  const states = [add(), add(), add()];
  expect([...defender.buffs.buffStateMap.values()]).toEqual(states.slice(1));
  expect(stage.told('BUFF').map(({ alterType }) => alterType)).toEqual(['ADD', 'ADD', 'REMOVE', 'ADD']);
  expect(SHBuffMgr.removeBuff(defender, states[0] as never, new SHBattleContext(), null)).toBe(false);
});

test('one call can add several layers, of which the calculation notes the last', () => {
  const { add, defender, context } = stageWith({ buffType: 'ONCE', addLayer: 3 });
  const state = add();
  expect(defender.buffs.buffStateMap.size).toBe(3);
  expect(context.getTempInfo(defender, SHTempInfoKey.ADD_BUFF)).toEqual([state]);
});

test('buffs can be refused, and companions take none, but the random number is drawn anyway', () => {
  const { stage, attacker, defender, context, add } = stageWith(
    { buffType: 'ONCE' },
    { defenders: [{ type: 'PARTNER', skillIds: [] }] },
  );
  const refused: unknown[] = [];
  stage.scene.on(SHEventType.IMMUNO_DEBUFF, {}, (target) => refused.push(target));
  defender.buffs.addBuffCondition('x', { verifyAddBuff: () => false });
  expect(add()).toBeNull();
  expect(refused).toEqual([defender]);
  const { state } = stage.scene.random;
  expect(SHBuffMgr.addBuffByPro(attacker, stage.unit('D2'), 'B', context, 1, null)).toBeNull();
  expect(stage.scene.random.state).not.toBe(state);
  const said = complaints();
  expect([add('NONE'), stage.told('BUFF'), said]).toEqual([null, [], ['buffId not found NONE']]);
});

test('the passive of a buff is added once for all equal buffs, and stays', () => {
  const { stage, add, defender } = stageWith(
    { buffType: 'TIME', time: 100, passiveId: 'P' },
    { passives: [{ id: 'P', type: 'SUCK_MP', phases: ['EFFECT_ADJUST'] }] },
  );
  add();
  add();
  stage.run(200);
  expect(defender.buffs.buffStateMap.size).toBe(0);
  expect(defender.passives.getPassiveState('EFFECT_ADJUST')).toHaveLength(1);
});
