import { expect, test } from 'vitest';
import { BuffStage } from '#test/battle/BuffStage';
import { SHSkillContext } from '../../core/SHSkillContext';
import { SHSkillHelper } from '../../skill/SHSkillHelper';

const values = { HP: 500, HP_MAX: 1000, MP: 1000, ATTACK: 1000, DEFEND: 300, CRITICAL: 0.25 };

/** The attributes with the buff, and after its end. */
test.each([
  ['ADD_ATTRS', 'ATTACK:0.1,CRITICAL:0.5', { ATTACK: 1100, CRITICAL: 0.75 }, { ATTACK: 1000, CRITICAL: 0.25 }],
  ['ADD_ATTRS', 'HP:0.5,MP:-30', { HP: 750, MP: 970 }, { HP: 750, MP: 970 }],
  ['DE_ATTRS_LOWEST_ZERO', 'DEFEND:2,CRITICAL:0.4', { DEFEND: 0, CRITICAL: 0 }, { DEFEND: 300, CRITICAL: 0.25 }],
  ['ADD_ATTRS_FROM_TARGET', 'ATTACK:0.5,DEFEND:0.1;0.1', { ATTACK: 1010, DEFEND: 301 }, { ATTACK: 1000, DEFEND: 300 }],
  ['IMPRO_HP_MAX', '0.2', { HP: 500, HP_MAX: 1200 }, { HP: 500, HP_MAX: 1000 }],
  ['ALL_DEFEND_2_ATTACK', '2', { ATTACK: 1600, DEFEND: 0 }, { ATTACK: 1000, DEFEND: 300 }],
  ['DUDE_HP_COVERT_ATTACK', '0.4,3', { HP: 300, ATTACK: 1600 }, { HP: 300, ATTACK: 1000 }],
  ['MP_RESTORE', '0.3', { MP_RESTORE: 0.3 }, { MP_RESTORE: 0 }],
  ['POWER_ADD_ATTRS', 'ATTACK', { ATTACK: expect.closeTo(2000, -1) }, { ATTACK: 1000 }],
] satisfies [string, string, object, object][])('%s %s', (effectType, content, during, after) => {
  const stage = new BuffStage({ effectType, content }, { defender: { values }, attacker: { values: { DEFEND: 10 } } });
  stage.run(10000);
  const state = stage.add();
  expect(stage.defender.data.attr).toMatchObject(during);
  stage.remove(state);
  for (const [name, value] of Object.entries(after)) expect(stage.defender.getAttr(name)).toBeCloseTo(value);
});

test('each tick adds to the listed attributes, and the end takes all of it back', () => {
  const row = { effectType: 'ADD_ATTRS', content: 'ATTACK:0.1', buffType: 'REPEAT', effectTimes: 2, time: 1000 };
  const stage = new BuffStage(row, { defender: { values } });
  stage.add();
  stage.run(2100);
  expect(stage.changes).toEqual([
    ['ADD', {}],
    ['UPDATE', { ATTACK: 100 }],
    ['UPDATE', { ATTACK: expect.closeTo(110) }],
    ['UPDATE', { ATTACK: expect.closeTo(121) }],
    ['REMOVE', { ATTACK: expect.closeTo(-331) }],
  ]);
});

test('some buffs end with the cast that brought them, and others are added only once', () => {
  const row = { effectType: 'ADD_ATTRS_FOLLOW_SKILL', content: 'ATTACK:0.1', buffType: 'TIME', time: 9000 };
  const once = { ...row, id: 'ONCE', effectType: 'ADD_ATTRS_FROM_TARGET', buffType: 'ONCE', layer: 9 };
  const stage = new BuffStage(row, { buffs: [once] });
  const { attacker, defender, context } = stage;
  const skill = SHSkillHelper.initSkill(attacker, 'DAO_NORMAL');
  if (!skill) throw new Error('no skill');
  context.skillContext = new SHSkillContext(skill);
  context.skillContext.endTime = 500;
  stage.add();
  stage.add();
  attacker.skills.clearPlaySkill();
  expect(defender.getAttr('ATTACK')).toBe(100);
  stage.add();
  stage.run(600);
  expect(defender.buffs.buffStateMap.size).toBe(0);
  expect([stage.add(defender, 'ONCE'), stage.add(defender, 'ONCE')]).toEqual([expect.anything(), null]);
});

test('a buff for the duration of a cast can come when the cast begins, and ends with it', () => {
  const row = { effectType: 'ADD_ATTRS_FOLLOW_SKILL', content: 'ATTACK:0.5', buffType: 'TIME' };
  const song = { id: 'SONG', type: 'PRO_CAST_BUFF_SELF', phases: ['SING'], content: '1,true,B', times: 9 };
  const stage = new BuffStage(row, {
    passives: [song],
    attacker: { skillIds: ['DAO_NORMAL'], passiveIds: ['SONG'] },
  });
  stage.run(1200);
  const hits = stage.told('Damage').map(({ id2AttrChange }) => id2AttrChange?.['D1']?.['HP']);
  expect(hits).toEqual([-150, -150, -150]);
});

test('the buffs of a unit can lower the cost of a skill', () => {
  const stage = new BuffStage({ effectType: 'REDUCE_MP_COST_PER', content: '0.2' });
  stage.add();
  stage.add();
  stage.defender.attrs.skillCostMP(100);
  expect(stage.defender.attrs.mp).toBe(940);
});
