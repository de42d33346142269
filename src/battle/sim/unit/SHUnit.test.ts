import { expect, test } from 'vitest';
import { BattleStage } from '#test/battle/BattleStage';
import { SHActionState } from '../core/SHActionState';
import { UnitState } from '../data/UnitState';

test('a unit keeps a state until the last effect that sets it ends', () => {
  const { defender } = new BattleStage();
  defender.addUnitState(UnitState.STUN);
  defender.addUnitState(UnitState.STUN);
  expect([defender.removeUnitState(UnitState.STUN), defender.canActon()]).toEqual([false, false]);
  expect([defender.removeUnitState(UnitState.STUN), defender.canActon()]).toEqual([true, true]);
  expect(defender.removeUnitState(UnitState.STUN)).toBe(false);
});

test('a unit interrupted by a companion isn’t interrupted again, but its recovery starts with the second hit', () => {
  const stage = new BattleStage({ attackers: [{ type: 'PARTNER', skillIds: [] }] });
  const { attacker, defender } = stage;
  stage.run(33);
  expect(defender.flagHitCooldownActive(stage.unit('A2'), 1000, true)).toBe(true);
  stage.run(198);
  expect(defender.flagHitCooldownActive(attacker, 600, true)).toBe(true);
  expect(defender.actionState).toBe(SHActionState.PARTNER_HIT);
  expect(defender.hitCooldownTime).toBe(1000);
  expect(stage.told('BE_BREAK_SKILL')).toHaveLength(1);
  stage.run(594);
  expect(defender.actionState).toBe(SHActionState.PARTNER_HIT);
  stage.run(33);
  expect(defender.actionState).toBe(SHActionState.IDLE);
});

test('HP regenerates every five seconds', () => {
  const stage = new BattleStage({ defender: { values: { HP_REGEN: 0.1, HASTE: 1 } } });
  stage.defender.attrs.setHP(500);
  stage.run(10100);
  expect(stage.told('TIME_RECOVER').map(({ time, attrChange }) => [time, attrChange])).toEqual([
    [5000, { HP: 100 }],
    [10000, { HP: 100 }],
  ]);
});

test('companions have the position of their player', () => {
  const stage = new BattleStage({
    attackers: [
      { type: 'PARTNER', skillIds: [] },
      { type: 'PET', skillIds: [] },
    ],
  });
  stage.attacker.pos(12, 34);
  expect([stage.unit('A2').position, stage.unit('A3').position]).toMatchObject([
    { x: 12, y: 34 },
    { x: 12, y: 34 },
  ]);
  const alone = new BattleStage({ attacker: { type: 'PET' } });
  expect(alone.attacker.position).toMatchObject({ x: -200, y: -300 });
});

test('HP too large for the protocol’s whole numbers arrives as text and counts in full', () => {
  const life = '9223372036854775807' as unknown as number;
  const { defender } = new BattleStage({ defender: { values: { HP: life, HP_MAX: life } } });
  expect([defender.attrs.hp, defender.isDie()]).toEqual([2 ** 63, false]);
});
