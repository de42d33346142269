import { expect, test } from 'vitest';
import { rows } from '#tables/core/TableWriter';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { BattleStage } from '#test/battle/BattleStage';
import { BuffStage } from '#test/battle/BuffStage';
import { SHActionState } from '../../core/SHActionState';
import { SHBattleContext } from '../../core/SHBattleContext';
import { UnitState } from '../../data/UnitState';
import { SHBuffMgr } from '../SHBuffMgr';

test('a silence lasts until the last of several such buffs ends', () => {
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

test('a stun interrupts the unit, and is credited to the martial art of the first one', () => {
  const art = { slotId: 1, baseId: 7, skillIds: ['DAO_NORMAL'] };
  const stage = new BuffStage(
    { effectType: 'STUN' },
    { attacker: { battleMAInfoVos: [art] }, more: [rows(MartialArtsConfigLO, [{ id: 7 }])] },
  );
  const { attacker, defender, context } = stage;
  defender.changeActionState(SHActionState.MOVE);
  context.maId = 7;
  for (let i = 0; i < 2; i++) stage.add();
  expect([defender.actionState, defender.canActon()]).toEqual([SHActionState.IDLE, false]);
  expect(attacker.fighter?.getMAUploadVos()).toMatchObject([{ maId: 7, breakSkillTimes: 1 }]);
});

test('a unit in agony looks stunned but can still act', () => {
  const stage = new BuffStage({ effectType: 'AGONY' });
  stage.remove(stage.add());
  expect(stage.defender.canActon()).toBe(true);
  expect(stage.told('BUFF').map(({ addState, removeState }) => [addState, removeState])).toEqual([
    [UnitState.STUN, 0],
    [0, 0],
  ]);
});
