import { expect, test } from 'vitest';
import { rows } from '#tables/core/TableWriter';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { BattleStage, type StageSetup } from '#test/battle/BattleStage';
import type { SHUnit } from '../unit/SHUnit';

/** A player with these start effects. S1 is a skill of his own, and M1 belongs to his martial art 7. */
function started(initType: string, content: string, more: StageSetup = {}, isOfArt = false): BattleStage {
  const skill = { selectChainId: 'ENEMIES', effectChainIds: ['HIT'], cd: 5000, costMp: 100, tag: 'T' };
  const initIds = isOfArt ? ['E'] : [];
  return new BattleStage({
    ...more,
    starts: [{ id: 'E', initType, content }],
    skills: [
      { ...skill, id: 'S1' },
      { ...skill, id: 'M1', tag: 'U' },
    ],
    more: [rows(MartialArtsConfigLO, [{ id: 7 }])],
    attacker: {
      skillIds: ['S1'],
      battleMAInfoVos: [{ slotId: 1, baseId: 7, skillIds: ['M1'], initIds }],
      initEffectIds: isOfArt ? [] : ['E'],
      ...more.attacker,
    },
  });
}

const IDLE = { skillIds: [], battleMAInfoVos: [] };

const skillOf = (unit: SHUnit, tag: string) => unit.skills.getSkillByTag(tag);

test('start effects change skills with a tag, or those of their own martial art', () => {
  const byTag = started('CHANGE_CD', '4000,T');
  expect(skillOf(byTag.attacker, 'T')?.cdTime).toBe(4000);
  expect(byTag.told('CHANGE_SKILL_CD')).toMatchObject([{ skillId: 'S1', cd: 4000 }]);

  const byArt = started('CHANGE_CD', '4000', {}, true);
  expect([skillOf(byArt.attacker, 'T')?.cdTime, skillOf(byArt.attacker, 'U')?.cdTime]).toEqual([5000, 4000]);
  expect(byArt.told('CHANGE_SKILL_CD')).toEqual([]);
  expect(skillOf(started('CHANGE_CD', '4000').attacker, 'U')?.cdTime).toBe(5000);

  expect(skillOf(started('CHANGE_MP', '0.25,T').attacker, 'T')?.costMp).toBe(250);
  expect(skillOf(started('CHANGE_MP', '0.25', {}, true).attacker, 'U')?.costMp).toBe(0.25);
  expect(skillOf(started('CHANGE_CD_PER', '0.5,T').attacker, 'T')?.cdTime).toBe(2500);
});

test('core attributes rise by a share and others by an amount, and the HP rises with its maximum', () => {
  const content = 'HP_MAX:0.5,ATTACK:0.1,CRITICAL:0.05,MP:-30,MP_RESTORE:5,JIAN:0.5';
  const { attacker, records } = started('ADD_ATTRS', content, { attacker: { values: { JIAN: 0.2 } } });
  const added = { ATTACK: 10, CRITICAL: 0.05, MP: -30, MP_RESTORE: 5, JIAN: 0.5 };
  expect(attacker.data.attr).toMatchObject({ ...added, HP: 1500, HP_MAX: 1500, ATTACK: 110, MP: 970, JIAN: 0.7 });
  expect(records.filter(({ type }) => type === 'ADD_ATTRS')).toMatchObject([
    { initEffectId: 'E', attrChange: { HP_MAX: 500, ...added } },
  ]);
});

test('repeated effects run separately for each unit, also if two have the same one', () => {
  const stage = started('GAP_MP_COST_REDUCE', '5000,0.1', {
    attacker: IDLE,
    defender: { initEffectIds: ['E'] },
  });
  stage.run(12000);
  expect(stage.attacker.attrs.derateMp).toBeCloseTo(0.3);
  expect(stage.defender.attrs.derateMp).toBeCloseTo(0.3);
});

test('a delayed buff is added after its delay, but not to the dead', () => {
  const buffs = [{ id: 'B', effectType: 'SILENCE', buffType: 'ONCE', layer: 1 }];
  const friend = { ...IDLE, initEffectIds: ['E'] };
  const stage = started('DELAY_BUFF', '2000,B', { buffs, attacker: IDLE, attackers: [{ ...friend, type: 'PET' }] });
  stage.unit('A2').attrs.setHP(0);
  stage.run(1900);
  expect(stage.told('BUFF')).toEqual([]);
  stage.run(200);
  expect(stage.told('BUFF')).toMatchObject([{ owner: 'A1', time: 2000 }]);
});

test('near enemies raise an attribute every second, and the last bonus is added again', () => {
  const stage = started('NEAR_ENEMY_ADD_PER_DAMAGE', 'ENEMIES,DAMAGE_BOOST,0.05,0.2', {
    attacker: IDLE,
    defenders: [
      { ...IDLE, type: 'MONSTER' },
      { ...IDLE, type: 'MONSTER' },
    ],
  });
  stage.run(2100);
  expect(stage.attacker.getAttr('DAMAGE_BOOST')).toBeCloseTo(0.45);
});

test('with a shield a healthy unit regenerates HP, and any other gains MP and regenerates less', () => {
  const stage = started('SHIELD_RECOVER_OR_MP_ADD', '0.1,0.2', { attacker: IDLE });
  const { attacker } = stage;
  attacker.attrs.setMP(100);
  const seen = (['full', 'full', 'hurt'] as const).map((health) => {
    attacker.addShield(1, 50);
    if (health === 'hurt') attacker.attrs.setHP(500);
    stage.run(1000);
    return [attacker.getAttr('HP_REGEN'), attacker.attrs.mp];
  });
  expect(seen).toEqual([
    [0.1, 100],
    [0, 120],
    [-0.1, 144],
  ]);
});
