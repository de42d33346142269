import { expect, test, vi } from 'vitest';
import { BattleStage } from '#test/battle/BattleStage';
import { PassiveStage } from '#test/battle/PassiveStage';
import { SHBuffMgr } from '../../buff/SHBuffMgr';
import { SHEventType } from '../../core/SHEventType';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import { SHSkillHelper } from '../../skill/SHSkillHelper';
import type { SHPassiveType } from '../SHPassiveType';

interface Case {
  type: SHPassiveType;
  content: string;
  prepare?: (stage: PassiveStage) => void;
  isDefending?: boolean;
  /** The HP that the defender loses in addition to the hit of 100. Null if the passive doesn't take effect. */
  lost: number | null;
}

const lastSection = ({ context, attacker }: PassiveStage) =>
  context.addTempInfo(attacker, SHTempInfoKey.LAST_SECTION, true);

test.each<Case>([
  { type: 'AGAIN_PER_DAMAGE', content: '0.5', lost: null },
  { type: 'AGAIN_PER_DAMAGE', content: '0.5', prepare: lastSection, lost: 50 },
  { type: 'WOUND', content: '0.3', isDefending: true, lost: 30 },
  { type: 'RECORD_DAMAGE_AGAIN_PER_DAMAGE', content: '0.4', isDefending: true, lost: 40 },
  { type: 'PRO_TRUST_DAMAGE', content: '1,0.2', lost: 20 },
  { type: 'PRO_EXTRA_DAMAGE', content: '1', lost: 25 },
  { type: 'SKILL_EXTRA_DAMAGE', content: '0.6,true', prepare: (stage) => stage.cast(), lost: 60 },
  { type: 'LOSE_HP_PER_DAMAGE', content: '0.5', lost: 0 },
  { type: 'LOSE_HP_PER_DAMAGE', content: '0.5', prepare: ({ attacker }) => attacker.attrs.changeHP(-300), lost: 150 },
  { type: 'ELEMENT_DAMAGE', content: 'HUO,0.7', lost: 70 },
  { type: 'RANDOM_ELEMENT_DAMAGE', content: '0.7', lost: 70 },
])('$type $content takes $lost HP in addition to the hit', ({ type, content, lost, ...setup }) => {
  const stage = new PassiveStage(type, content, {
    ...setup,
    formulas: {
      'BATTLE:EXTRA_DAMAGE': (inputs) => (inputs['BASE_DAMAGE'] ?? 0) / 4,
      'BATTLE:ELEMENT_DAMAGE': (inputs) => 100 * (inputs['C'] ?? 0),
    },
  });
  expect(stage.hit()).toBe(lost !== null);
  expect(1000 - stage.defender.attrs.hp).toBe(lost ?? 0);
  const [record] = stage.told('PASSIVE');
  expect(Object.keys(record?.id2AttrChange ?? {})).toEqual(lost === null ? [] : ['D1']);
});

test('a splash counts the additional chance twice and rolls for each unit that it hits', () => {
  const stage = new PassiveStage('SPLASH_DAMAGE', '0.3,ENEMIES,0.5,0.1,2', { defenders: [{ type: 'MONSTER' }] });
  const { context, defender, scene } = stage;
  context.addTempInfo(defender, SHTempInfoKey.SPLASH_DAMAGE_PRO, 0.2);
  const luck = vi.spyOn(scene, 'isHit').mockReturnValue(true);
  expect(stage.hit()).toBe(true);
  expect(luck.mock.calls).toEqual([[0.7], [0.1], [0.1]]);
  expect([defender.attrs.hp, stage.unit('D2').attrs.hp]).toEqual([900, 900]);
  expect(stage.chain.targets).toEqual([defender, stage.unit('D2')]);
});

test('a splash without numbers always happens and has no bonus', () => {
  const stage = new PassiveStage('SPLASH_DAMAGE', ',ENEMIES,0.5');
  expect([stage.hit(), stage.defender.attrs.hp]).toEqual([true, 950]);
});

test('the buff of a splash goes to all units that it hit', () => {
  const attack = { phases: ['EFFECT_ADJUST'], times: 9 };
  const stage = new BattleStage({
    passives: [
      { ...attack, id: 'SPLASH', type: 'SPLASH_DAMAGE', content: '1,ENEMIES,0.5' },
      { ...attack, id: 'FOLLOW', type: 'CAST_BUFF_2_SPLASH_DAMAGE', content: 'HUSH' },
    ],
    buffs: [{ id: 'HUSH', effectType: 'SILENCE', buffType: 'ONCE', layer: 9 }],
    attacker: { passiveIds: ['SPLASH', 'FOLLOW'] },
    defenders: [{ type: 'MONSTER', skillIds: [] }],
  });
  stage.run(33);
  SHSkillHelper.initSkill(stage.attacker, 'DAO_NORMAL')?.play();
  expect(stage.told('BUFF').map(({ owner }) => owner)).toEqual(['D1', 'D2', 'D1', 'D2']);
});

test('the remaining damage of an injury can be dealt at once', () => {
  const injury = {
    id: 'INJURY',
    effectType: 'INJURY',
    content: '0.3,0',
    buffType: 'REPEAT',
    time: 1000,
    effectTimes: 4,
  };
  const stage = new PassiveStage('DODGE_BODY_HAS_BUFF_TAG_SZ_DAMAGE', 'HURT,0.5', {
    buffs: [{ ...injury, layer: 1, tags: ['HURT'] }],
  });
  const { attacker, defender, scene } = stage;
  scene.event(SHEventType.DODGE_BODY, attacker, defender);
  stage.cast();
  SHBuffMgr.addBuff(attacker, defender, 'INJURY', stage.context);
  scene.event(SHEventType.DODGE_BODY, attacker, defender);
  expect(defender.attrs.hp).toBe(850);
  expect(stage.told('PASSIVE')).toMatchObject([{ id2AttrChange: { A1: { HP: -150 } } }]);
});
