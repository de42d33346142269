import { expect, test } from 'vitest';
import { HSelectChainConfigLO } from '#tables/battle/HSelectChainConfigLO';
import { rows } from '#tables/core/TableWriter';
import { BuffStage } from '#test/battle/BuffStage';
import { SHSkillContext } from '../../core/SHSkillContext';
import { UnitState } from '../../data/UnitState';
import { SHSkillHelper } from '../../skill/SHSkillHelper';

const TICKS = { buffType: 'REPEAT', effectTimes: 3, time: 1000 };
const formulas = { 'BATTLE:DOT_DAMAGE': ({ ATTACK = 0, DOT_COEF = 0 }) => ATTACK * DOT_COEF };
const defender = { values: { HP: 1000, UN_DOT: 0.5 } };

/** The HP lost at each tick. */
test.each([
  ['BLEED', '0.1', [10, 10, 10]],
  ['POISON', '0.1', [10, 10, 10]],
  ['LAYER_BLEED', '[[1],[2,3]]', [200, 300, 300]],
  ['HP_PER_BLEED', '0.1,0.4', [40, 40, 40]],
  ['HP_PER_BLEED', '0.1,9', [50, 50, 50]],
  ['PER_BLEED', '0.4,0.5', [250, 125, 63]],
  ['PER_BLEED', '0.4,1', []],
  ['INJURY_PER', '0.3,0', [50, 50, 50]],
  ['DAMAGE_SELECT', 'ENEMIES,true,1,0', [100, 100, 100]],
] satisfies [string, string, number[]][])('%s %s takes %j', (effectType, content, losses) => {
  const stage = new BuffStage({ ...TICKS, effectType, content }, { formulas, defender });
  // The buff that damages others is on the attacker himself.
  stage.add(effectType === 'DAMAGE_SELECT' ? stage.attacker : stage.defender);
  stage.run(3100);
  const ticks = stage.told('BUFF').filter(({ alterType }) => alterType === 'UPDATE');
  expect(ticks.map(({ owner, attrChange }) => [owner, attrChange])).toEqual(losses.map((hp) => ['D1', { HP: -hp }]));
});

test('each layer of poison makes it stronger and restarts it, and all layers end together', () => {
  const stage = new BuffStage({ ...TICKS, effectType: 'POISON', content: '0.1', layer: 2 }, { formulas });
  stage.add();
  stage.run(1100);
  for (let i = 0; i < 2; i++) stage.add();
  expect(stage.defender.hasUnitState(UnitState.POISON)).toBe(true);
  stage.run(3100);
  expect(stage.changes).toEqual([
    ['ADD', {}],
    ['UPDATE', { HP: -10 }],
    ['ADD', {}],
    ['UPDATE', { HP: -20 }],
    ['UPDATE', { HP: -20 }],
    ['UPDATE', { HP: -20 }],
    ['REMOVE', {}],
    ['REMOVE', {}],
  ]);
  expect(stage.defender.hasUnitState(UnitState.POISON)).toBe(false);
});

test('a fire deals damage at its end and stays; the next one replaces it and is stronger', () => {
  const row = { effectType: 'BURN', content: '[1,2,4]', buffType: 'TIME', time: 1000, tags: ['FIRE'] };
  const stage = new BuffStage(row);
  stage.add();
  stage.run(1100);
  stage.add();
  stage.run(1100);
  expect(stage.told('BUFF').map(({ alterType, attrChange, layer }) => [alterType, attrChange, layer])).toEqual([
    ['ADD', {}, 1],
    ['REMOVE', { HP: -100 }, undefined],
    ['REMOVE', {}, undefined],
    ['ADD', {}, 2],
    ['REMOVE', { HP: -200 }, undefined],
  ]);
  expect(stage.defender.buffs.getBuffLayerByTag('FIRE')).toBe(2);
});

test('enough layers of frost on one unit burst, and can leave another buff', () => {
  const row = { effectType: 'FROSTBITE', content: '3,0.5,1,NUMB', buffType: 'TIME', time: 9000, tags: ['B'] };
  const stage = new BuffStage(row, { buffs: [{ id: 'NUMB', effectType: 'STUN', buffType: 'ONCE', layer: 1 }] });
  for (let i = 0; i < 3; i++) stage.add();
  expect(stage.defender.attrs.hp).toBe(950);
  expect([...stage.defender.buffs.buffStateMap.values()].map(({ configLO }) => configLO.id)).toEqual(['NUMB']);
  expect(stage.told('BUFF').map(({ buffId, alterType }) => `${buffId} ${alterType}`)).toEqual([
    ...['B ADD', 'B ADD', 'B ADD', 'NUMB ADD', 'B REMOVE', 'B REMOVE', 'B REMOVE'],
  ]);
});

test('a wound keeps its damage from the start, and agony, trauma and decay increase that of its ticks', () => {
  const marks = ['AGONY', 'DECAY'].map((effectType) => ({ id: effectType, effectType, buffType: 'ONCE', layer: 1 }));
  const stage = new BuffStage(
    { ...TICKS, effectType: 'INJURY', content: '0.06,0.3' },
    {
      buffs: marks,
      formulas: { 'WHETHER:EXTRA_CHANCE': 1, 'BATTLE:EXTRA_DAMAGE': 7 },
      attacker: { values: { HASTE: 1 } },
    },
  );
  const { attacker, defender } = stage;
  expect(stage.add()).toBeNull();
  const skill = SHSkillHelper.initSkill(attacker, 'DAO_NORMAL');
  stage.context.skillContext = skill && new SHSkillContext(skill);
  const state = stage.add();
  expect(state?.runObj).toBe(90);
  const losses = [() => {}, () => stage.add(defender, 'AGONY'), () => (defender.traumaAdd = true)].map((change) => {
    change();
    const { hp } = defender.attrs;
    stage.run(1000);
    return hp - defender.attrs.hp;
  });
  expect(losses).toEqual([30, 45, 90]);
  expect(state?.runObj).toBe(0);

  stage.add();
  stage.add(defender, 'DECAY');
  stage.run(1010);
  expect(stage.told('BONUS_DAMAGE')).toMatchObject([{ owner: 'D1', attrChange: { HP: -7 } }]);
});

test('nobody is hit if the selector chain finds nobody', () => {
  const more = [rows(HSelectChainConfigLO, [{ id: 'NOBODY' }])];
  const stage = new BuffStage({ ...TICKS, effectType: 'DAMAGE_SELECT', content: 'NOBODY,true,1,0' }, { more });
  stage.add();
  stage.run(3100);
  expect(stage.changes.map(([alterType]) => alterType)).toEqual(['ADD', 'REMOVE']);
});
