import { expect, test } from 'vitest';
import { HSelectChainConfigLO } from '#tables/battle/HSelectChainConfigLO';
import { HSelectConfigLO } from '#tables/battle/HSelectConfigLO';
import { rows } from '#tables/core/TableWriter';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import type { StageSetup } from '#test/battle/BattleStage';
import { complaints } from '#test/battle/complaints';
import { SkillStage } from '#test/battle/SkillStage';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import { SHSkillHelper } from '../../skill/SHSkillHelper';

/** A1 has 500 of 1000 HP, and D2 is beside D1. "MARK" is a buff, and "SIDE" finds the caller's own side. */
function stageOf(type: string, content: string, formulas: StageSetup['formulas'] = {}): SkillStage {
  return new SkillStage(
    { type, content },
    {
      formulas: {
        'BATTLE:BASE_DAMAGE': ({ ATTACK = 0, SKILL_EFFECT = 0, SKILL_EFFECT_2 = 0 }) =>
          ATTACK * SKILL_EFFECT + SKILL_EFFECT_2,
        'BATTLE:ELEMENT_DAMAGE': ({ C = 0 }) => 40 * (1 + C),
        ...formulas,
      },
      buffs: [{ id: 'MARK', effectType: 'DECAY', buffType: 'ONCE', layer: 9, group: 'M', tags: ['M'] }],
      attacker: { values: { HP: 500, HP_MAX: 1000 } },
      defender: { values: { ATTACK: 30 } },
      defenders: [{ type: 'MONSTER', skillIds: [] }],
      more: [
        rows(HSelectConfigLO, [{ id: 'SIDE', type: 'FRIENDS' }]),
        rows(HSelectChainConfigLO, [{ id: 'SIDE', selectIds: ['SIDE'] }]),
      ],
    },
  );
}

const CRITICAL = { 'WHETHER:CRIT_CHANCE': 1 };

/** The changes by the first and second hit of a cast, and the number of its buffs. */
test.each([
  ['DAMAGE', '1,5', {}, { A1: 0, D1: -105 }, { A1: 0, D1: -105 }, 0],
  ['DAMAGE_SPLASH', '0.5,SIDE,1,0', {}, { A1: 0, D1: -150, D2: -50 }, { A1: 0, D1: -150, D2: -50 }, 0],
  ['MAGIC_AND_PHYSICAL', '1,0', {}, { A1: 0, D1: -200 }, { A1: 0, D1: -200 }, 0],
  ['REAL_DAMAGE', '0.5', {}, { D1: -50 }, { D1: -50 }, 0],
  ['REAL_DAMAGE_NOT_IGNORE_SHIELD', '0.5', {}, { A1: -50 }, { A1: -50 }, 0],
  ['QI_SHANG_QUAN', '1,0;0.1', {}, { A1: -100, D1: -200 }, { A1: 0, D1: -200 }, 0],
  ['QI_SHANG_QUAN', '1,0;0.6', {}, { A1: 0, D1: -100 }, { A1: 0, D1: -100 }, 0],
  ['DAMAGE_AND_HP_2_ATTACK', '1,0;0.1;0.5', {}, { A1: -100, D1: -150 }, { A1: 0, D1: -150 }, 0],
  ['DAMAGE_TARGET_ATTACK', '1,0', {}, { A1: 0, D1: -30 }, { A1: 0, D1: -30 }, 0],
  ['CRITICAL_DAMAGE', '1,0;2;MARK', {}, { A1: 0, D1: -100 }, { A1: 0, D1: -100 }, 0],
  ['CRITICAL_DAMAGE', '1,0;2;MARK', CRITICAL, { A1: 0, D1: -200 }, { A1: 0, D1: -200 }, 2],
  ['XIANG_LONG', '1,0;MARK', { ...CRITICAL, 'WHETHER:HIT_CHANCE': 0 }, null, null, 2],
  ['DAMAGE_AND_2_HP', '1,0;0.3', {}, { A1: 30, D1: -100 }, { A1: 30, D1: -100 }, 0],
  ['DAMAGE_HP_PER_BUFF', '1,0.1,1,MARK', {}, { A1: 0, D1: -200 }, { A1: 0, D1: -200 }, 2],
  ['SMALL_FISH', '0.5,1,5,T', {}, { A1: 0, D1: -105 }, { A1: 0, D1: -105 }, 0],
  ['DARTS_DAMAGE', 'HUO;1,0', {}, { A1: 0, D1: -40 }, { A1: 0, D1: -40 }, 0],
  ['DARTS_DAMAGE', 'HUO;1,0', { 'WHETHER:HIT_CHANCE': 0 }, null, null, 0],
  ['DARTS_MUST_DAMAGE', 'HUO;1,0', { 'WHETHER:HIT_CHANCE': 0 }, { A1: 0, D1: -80 }, { A1: 0, D1: -80 }, 0],
  ['WAN_JIAN', '[[1,0]];1,MARK;[2,3]', {}, { A1: 0, D1: -100 }, { A1: 0, D1: -100 }, 2],
] satisfies [string, string, object, Record<string, number> | null, Record<string, number> | null, number][])(
  '%s %s %j',
  (type, content, formulas, first, second, buffs) => {
    const stage = stageOf(type, content, formulas);
    for (const changes of [first, second]) {
      const record = stage.hit();
      if (record?.type !== 'Damage') throw new Error('no hit');
      const hp = Object.entries(record.id2AttrChange ?? {}).map(([id, change]) => [id, change['HP']]);
      expect(changes ? Object.fromEntries(hp) : record.id2AttrChange).toEqual(changes);
    }
    expect(stage.defender.getBuffLayer('M')).toBe(buffs);
  },
);

test('the order of the random numbers is the same as on the server', () => {
  const rolled = (type: string, content: string): string[] => {
    const order: string[] = [];
    const roll = (name: string) => () => {
      order.push(name);
      return 1;
    };
    const stage = stageOf(type, content, {
      'WHETHER:HIT_CHANCE': roll('hit'),
      'WHETHER:CRIT_CHANCE': roll('critical'),
      'WHETHER:BLOCK_CHANCE': roll('block'),
      'WHETHER:EXTRA_CHANCE': roll('extra'),
    });
    stage.skill.isPhsy = true;
    stage.hit();
    return order;
  };
  expect(rolled('DAMAGE', '1,0')).toEqual(['critical', 'hit', 'block', 'extra']);
  expect(rolled('DARTS_DAMAGE', 'HUO;1,0')).toEqual(['hit', 'critical', 'block', 'extra']);
  expect(rolled('DARTS_MUST_DAMAGE', 'HUO;1,0')).toEqual(['critical', 'block', 'extra']);
  expect(rolled('MAGIC_AND_PHYSICAL', '1,0')).toEqual(['hit', 'critical', 'block', 'extra']);
  expect(rolled('REAL_DAMAGE', '1')).toEqual([]);
});

test('a section’s share is applied twice to hidden weapons, and never to real damage', () => {
  const half = (type: string, content: string): number => {
    const stage = stageOf(type, content);
    stage.cast.per = 0.5;
    stage.hit();
    return 1000 - stage.defender.attrs.hp;
  };
  expect(half('DAMAGE', '1,0')).toBe(50);
  expect(half('DARTS_DAMAGE', 'HUO;1,0')).toBe(10);
  expect(half('REAL_DAMAGE', '1')).toBe(100);
  expect(half('MULTI_DAMAGE_AND_IMPROVE_BUFF_TAG', 'M;0.7;2')).toBe(70);
});

test('sections beyond the skill’s own are dealt together, and stronger with the caster’s layers', () => {
  const stage = stageOf('MULTI_DAMAGE_AND_IMPROVE_BUFF_TAG', 'M;0.1,0.2,0.3;2');
  stage.cast.section = 1;
  stage.hit();
  // Section 1 by itself, and then 1 and 2 together.
  expect(stage.told('Damage')).toHaveLength(2);
  expect(stage.defender.attrs.hp).toBe(1000 - 20 - 30 - 20);
  stage.cast.section = 4;
  expect(stage.hit()).toBeNull();

  const arrows = stageOf('WAN_JIAN', '[[1,0],[0.5,0]];0,MARK;[1]');
  arrows.cast.section = 2;
  arrows.cast.per = 0.1;
  arrows.hit();
  expect(arrows.defender.attrs.hp).toBe(995);
});

test('a dodging target takes less damage from hidden weapons, and no unit hits itself', () => {
  const stage = stageOf('DARTS_DAMAGE', 'HUO;1,0');
  stage.defender.changeActionState('DODGE');
  expect(stage.hit()).toMatchObject({ dodge: true, derateDamage: 0 });
  expect(stage.context.getTempInfo(stage.defender, SHTempInfoKey.BASE_DAMAGE)).toBe(-40);
  const said = complaints();
  expect(stage.hit(stage.attacker)).toBeNull();
  expect(said).toEqual(['自己不能攻击自己 S E']);
});

test('a skill’s damage increases with the stars of its martial art; without any it does nothing and logs it', () => {
  const said = complaints();
  const stage = new SkillStage(
    { type: 'FORMULA_DAMAGE', content: '2' },
    {
      formulas: { 'BATTLE:BASE_DAMAGE': ({ ATTACK = 0, SKILL_EFFECT = 0 }) => ATTACK * SKILL_EFFECT },
      more: [
        rows(MartialArtsConfigLO, [{ id: 7 }]),
        rows(MartialArtsStarConfigLO, [
          { id: 1, baseId: 7, star: 3, queotiety: '0.5,1' },
          { id: 2, baseId: 7, star: 4 },
        ]),
      ],
    },
  );
  const damage = (star: number): number | undefined => {
    const skill = SHSkillHelper.initSkill(stage.attacker, 'S', { slotId: 1, baseId: 7, star });
    const [chain] = skill?.multistageEffector ?? [];
    if (chain) stage.skill.multistageEffector = [chain];
    const record = stage.hit();
    return record?.type === 'Damage' ? record.id2AttrChange?.['D1']?.['HP'] : undefined;
  };
  expect([damage(3), damage(4), damage(5)]).toEqual([-400, 0, 0]);
  expect(said).toEqual([
    'SHEffectDamage init maSkillInfo is null',
    'SHEffectDamage init starConfig.queotiety is null 2',
    'SHEffectDamage init starConfig is null 7 5',
  ]);
});
