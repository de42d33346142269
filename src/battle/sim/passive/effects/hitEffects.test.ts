import { expect, test } from 'vitest';
import { PassiveStage } from '#test/battle/PassiveStage';
import type { SHPassiveType } from '../SHPassiveType';

interface Case {
  type: SHPassiveType;
  content: string;
  prepare?: (stage: PassiveStage) => void;
  isDefending?: boolean;
  /** The change of a hit of 100. Null if the passive doesn't take effect. */
  change: number | null;
}

const wound = (hp: number) => (stage: PassiveStage) => stage.defender.attrs.changeHP(-hp);
const debuff = (stage: PassiveStage) => stage.give(stage.defender, 'DEBUFF');
const standAt = (x: number) => (stage: PassiveStage) => {
  stage.attacker.moveTo(0, 0);
  stage.defender.moveTo(x, 0);
};

test.each<Case>([
  { type: 'ADD_PER_DAMAGE', content: '0.3', change: -30 },
  { type: 'DECREASE_PER_DAMAGE', content: '0.3', isDefending: true, change: 30 },
  { type: 'T_HAS_BT_LAY_ADD_PER_DAMAGE', content: 'BAD,0.1', change: null },
  { type: 'T_HAS_BT_LAY_ADD_PER_DAMAGE', content: 'BAD,0.1', prepare: debuff, change: -10 },
  { type: 'DOT_DAMAGE', content: 'BAD,0.1', change: 0 },
  { type: 'ADD_PER_DAMAGE_BY_DEBUFF', content: '0.4,0.25', prepare: debuff, change: -25 },
  { type: 'ADD_PER_DAMAGE_TARGET_LOSE_HP_PER', content: '0.1,0.2,1', prepare: wound(90), change: null },
  { type: 'ADD_PER_DAMAGE_TARGET_LOSE_HP_PER', content: '0.1,0.2,1', prepare: wound(290), change: -40 },
  { type: 'DISTACN_ADD_PER_DAMAGE', content: '0.5,400', prepare: standAt(150), change: -50 },
  { type: 'DISTACN_ADD_PER_DAMAGE', content: '0.5,400', prepare: standAt(300), change: -37.5 },
  { type: 'DISTACN_ADD_PER_DAMAGE', content: '0.5,400', prepare: standAt(600), change: 0 },
  { type: 'IMPROVE_DAMAGE_BY_MP', content: '0.5', change: -150 },
  { type: 'HP_ADD_OR_DEREATE_DAMAGE', content: '1,0.5,0.2', isDefending: true, change: 50 },
  { type: 'HP_ADD_OR_DEREATE_DAMAGE', content: '0.9,0.5,0.2', change: -20 },
  { type: 'SKILL_TARGET_PER_HP_DAMAGE', content: '0.5,2', prepare: (stage) => stage.cast(), change: -200 },
  { type: 'COST_ALL_MP_IMPROVE_DAMAGE', content: 'BOON', prepare: ({ owner }) => owner.attrs.setMP(5), change: null },
  {
    type: 'COST_ALL_MP_IMPROVE_DAMAGE',
    content: 'BOON',
    prepare: ({ owner }) => owner.attrs.setMP(400),
    change: -4000,
  },
])('$type $content changes a hit by $change', ({ type, content, change, ...setup }) => {
  const stage = new PassiveStage(type, content, setup);
  expect(stage.hit()).toBe(change !== null);
  expect(stage.staged(stage.defender)).toBeCloseTo(-100 + (change ?? 0));
});

test('a random share is drawn before all else, and not at all if it has no range', () => {
  const stage = new PassiveStage('DAMAGE_WAVE', '0.5,0.5');
  const { random } = stage.scene;
  const { state } = random;
  expect([stage.hit(), random.state]).toEqual([true, state]);
  const wide = new PassiveStage('DAMAGE_WAVE', '0,1');
  expect([wide.hit(0), wide.scene.random.state === state]).toEqual([false, false]);
});

test.each<[SHPassiveType, string, number, number]>([
  ['COST_MULTI_MP_ADD_PER_DAMAGE', '3,0.1,0.25', 400, 0.25],
  ['COST_PER_MP_ADD_PER_DAMAGE', '0.25,0.4', 750, 0.4],
  ['COST_ALL_ADD_PER_DAMAGE', '0.6', 0, 0.6],
])('%s "%s" leaves %d of 1000 MP and strengthens the cast by %d', (type, content, mp, addition) => {
  const stage = new PassiveStage(type, content);
  expect(stage.hit()).toBe(false);
  const cast = stage.cast();
  expect(stage.hit()).toBe(true);
  expect([stage.attacker.attrs.mp, cast.skillDamageAddition]).toEqual([mp, addition]);
});

test('units that share the damage take their part at once, as long as they are alive', () => {
  const stage = new PassiveStage('FLAG_SHARE_DAMAGE', '0.5', {
    isDefending: true,
    defenders: [{ type: 'MONSTER' }, { type: 'MONSTER' }],
  });
  const { defender } = stage;
  const [second, third] = [stage.unit('D2'), stage.unit('D3')];
  defender.shareDamageUnits = ['D2', 'D3', 'GONE'];
  stage.hit();
  expect([stage.staged(defender), second.attrs.hp, third.attrs.hp]).toEqual([-50, 975, 975]);
  for (const unit of [second, third]) unit.attrs.setHP(0);
  expect(stage.hit()).toBe(false);
});

test('block and dodge that a passive forbids are only forbidden for this hit', () => {
  const stage = new PassiveStage('IGONRE_DODGE_BLOCK', '', {
    formulas: { 'WHETHER:HIT_CHANCE': 0, 'WHETHER:BLOCK_CHANCE': 1 },
  });
  const { attacker, defender } = stage;
  const roll = () => [
    attacker.formula.HIT_RATE(defender, 1, stage.context),
    attacker.formula.BLOCK(defender, stage.context),
  ];
  expect(roll()).toEqual([false, true]);
  stage.hit();
  expect(roll()).toEqual([true, false]);
});
