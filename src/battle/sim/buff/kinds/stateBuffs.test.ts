import { expect, test } from 'vitest';
import { BattleStage } from '#test/battle/BattleStage';
import { SHBattleContext } from '../../core/SHBattleContext';
import { UnitState } from '../../data/UnitState';
import { SHBuffMgr } from '../SHBuffMgr';

test('two silences hold a unit together, and only the end of the last one frees it', () => {
  const stage = new BattleStage({
    buffs: [{ id: 'HUSH', effectType: 'SILENCE', buffType: 'TIME', layer: 2, time: 1000 }],
  });
  const { attacker, defender } = stage;
  SHBuffMgr.addBuff(attacker, defender, 'HUSH', new SHBattleContext());
  stage.run(500);
  SHBuffMgr.addBuff(attacker, defender, 'HUSH', new SHBattleContext());
  stage.run(700);
  expect(defender.hasUnitState(UnitState.SILENCE)).toBe(true);
  stage.run(500);
  expect(defender.hasUnitState(UnitState.SILENCE)).toBe(false);
  expect(stage.told('BUFF').map(({ alterType, addState, removeState }) => [alterType, addState, removeState])).toEqual([
    ['ADD', UnitState.SILENCE, 0],
    ['ADD', UnitState.SILENCE, 0],
    ['REMOVE', 0, 0],
    ['REMOVE', 0, UnitState.SILENCE],
  ]);
});
