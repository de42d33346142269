import { expect, test } from 'vitest';
import { PassiveStage } from '#test/battle/PassiveStage';
import { SHBattleContext } from '../../core/SHBattleContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import { SHPassiveMgr } from '../SHPassiveMgr';
import type { SHPassiveType } from '../SHPassiveType';

const blocked = ({ context, defender }: PassiveStage) => {
  context.addTempInfo(defender, SHTempInfoKey.BLOCK, true);
  context.addTempInfo(defender, SHTempInfoKey.BLOCK_DAMAGE, 60);
};
const dodged = ({ context, defender }: PassiveStage) => context.addTempInfo(defender, SHTempInfoKey.DODGE, true);
const marked = (stage: PassiveStage) => stage.give(stage.attacker, 'DEBUFF');
const weakened = (stage: PassiveStage) => {
  marked(stage);
  stage.defender.attrs.changeHP(-500);
};

test.each<[SHPassiveType, string, number | null, ((stage: PassiveStage) => void)?]>([
  ['RE_DAMAGE', '0.5', 200],
  ['ATTACK_RE_DAMAGE', '0.5', 50],
  ['BLOCK_RE_DAMAGE', '0.5', null],
  ['BLOCK_RE_DAMAGE', '0.5', 30, blocked],
  ['DODGE_COUNTER', '0.2', 20, dodged],
  ['DODGE_THORNS_DAMAGE', '0.5', 20, dodged],
  ['BUFF_TAG_REDAMAGE', 'BAD,0.2,0.6,0.5,0.1', null],
  ['BUFF_TAG_REDAMAGE', 'BAD,0.2,0.6,0.5,0.1', 80, marked],
  ['BUFF_TAG_REDAMAGE', 'BAD,0.2,0.6,0.5,0.1', 100, weakened],
])('%s %s returns %s of a hit of 400', (type, content, lost, prepare) => {
  const stage = new PassiveStage(type, content, {
    isDefending: true,
    prepare,
    formulas: { 'BATTLE:THORNS_DAMAGE': (inputs) => (inputs['BASE_DAMAGE'] ?? 0) / 10 },
  });
  expect(stage.hit(400)).toBe(lost !== null);
  expect(1000 - stage.attacker.attrs.hp).toBe(lost ?? 0);
});

test('a reflected hit spares its target and interrupts the attacker, whichever unit gave the passive', () => {
  for (const giver of [null, 'D1']) {
    const stage = new PassiveStage('BACKLASH', '0.5,2');
    const { attacker, defender, state } = stage;
    state.caster = giver ? stage.unit(giver) : null;
    expect(stage.hit(1000)).toBe(true);
    expect([attacker.attrs.hp, stage.staged(defender)]).toEqual([giver ? 800 : 500, 0]);
    expect([attacker.actionState, defender.breakSkillTimes]).toEqual(['BE_HIT', giver ? 1 : 0]);
    stage.run(700);
    expect(attacker.actionState).toBe('IDLE');
  }
});

test('an inner wound is credited to the martial art of the buff that brought it', () => {
  const stage = new PassiveStage('NEI_SHANG', '0.3', {
    buffs: [{ id: 'WOUND', effectType: 'SILENCE', buffType: 'ONCE', layer: 1, passiveId: 'P' }],
  });
  const { attacker, defender } = stage;
  expect(stage.hit()).toBe(false);
  stage.give(defender, 'WOUND');
  const [state] = defender.passives.getPassiveStateByType('NEI_SHANG');
  expect(state?.buffState?.caster).toBe(attacker);
  SHPassiveMgr.execPassiveByType(defender, defender, defender, new SHBattleContext(), 'SING', 'NEI_SHANG');
  expect([defender.attrs.hp, attacker.damage]).toEqual([970, 30]);
});

test.each([
  { type: 'MP_DISORDER', content: '0.5,0.4,9', spent: 300, left: 200, lost: 40 },
  { type: 'MP_DISORDER', content: '0.5,0.4,9', spent: 200, left: 300, lost: 0 },
  { type: 'MP_NEI_SHANGE', content: '0.001', spent: 300, left: 0, lost: 30 },
  { type: 'MP_NEI_SHANGE', content: '0.001', spent: 0, left: 0, lost: 0 },
] as const)('$type hurts by $lost when $spent MP were spent and $left are left', ({ type, content, ...mp }) => {
  const stage = new PassiveStage(type, content);
  const { attacker, context } = stage;
  attacker.attrs.setMP(mp.left);
  context.addTempInfo(attacker, SHTempInfoKey.COST_MP, mp.spent);
  expect(stage.hit()).toBe(mp.lost > 0);
  expect(1000 - attacker.attrs.hp).toBe(mp.lost);
});
