import { expect, test, vi } from 'vitest';
import { PassiveStage } from '#test/battle/PassiveStage';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { SHPassiveType } from '../SHPassiveType';

/** Ids of the buffs on both fighters. */
const buffsOf = (stage: PassiveStage) =>
  [stage.attacker, stage.defender].map(({ buffs }) => buffs.filter(() => true).map(({ configLO }) => configLO.id));

const broken = ({ context, defender }: PassiveStage) => context.addTempInfo(defender, SHTempInfoKey.BREAK_SHIELD, true);

test.each<[SHPassiveType, string, string[], string[], ((stage: PassiveStage) => void)?]>([
  ['PRO_CAST_BUFF_SELF', ',true,BOON', ['BOON'], []],
  ['PRO_CAST_BUFF_SELF', '1,false,DEBUFF', [], ['DEBUFF']],
  ['PRO_CAST_BUFF_SELECT', '1,DEBUFF,ENEMIES', [], ['DEBUFF']],
  ['CAST_BUFF_SELF_AND_TARGET', '1,BOON,DEBUFF', ['BOON'], ['DEBUFF']],
  ['CAST_MUTIL_BUFF_TARGET', '1;DEBUFF,BOON', [], ['DEBUFF', 'BOON']],
  ['CAST_BUFF_CASTER_WEIGHT', 'BOON;2,1', ['BOON', 'BOON'], []],
  ['CAST_BUFF_CASTER_WEIGHT', 'BOON;0,1', [], []],
  ['CAST_BUFF_TARGET_RANDOM_LAYER', 'DEBUFF;3,3', [], ['DEBUFF', 'DEBUFF', 'DEBUFF']],
  ['PRO_RANDOM_CASTER_BUFF', '1,ENEMIES;DEBUFF', [], ['DEBUFF']],
  ['RANDOM_CASTER_BUFF_PRO_AGAIN', '1;DEBUFF', [], ['DEBUFF']],
  ['BUFFA_OR_BREAK_SHIELD_CAST_BUFF', 'BOON,DEBUFF', [], ['DEBUFF']],
  ['BUFFA_OR_BREAK_SHIELD_CAST_BUFF', 'BOON,DEBUFF', [], ['BOON'], broken],
])('%s %s gives the attacker %j and the defender %j', (type, content, own, others, prepare) => {
  const stage = new PassiveStage(type, content, { prepare });
  expect(stage.hit()).toBe(true);
  expect(buffsOf(stage)).toEqual([own, others]);
});

test('a buff for the target requires damage, and one for an attacker doesn’t', () => {
  const striker = new PassiveStage('PRO_CAST_BUFF_SELF', '1,false,DEBUFF');
  expect(striker.hit(0)).toBe(false);
  const struck = new PassiveStage('PRO_CAST_BUFF_SELF', '1,false,DEBUFF', { isDefending: true });
  expect(struck.hit(0)).toBe(true);
  expect(buffsOf(struck)).toEqual([['DEBUFF'], []]);
});

test('each selected unit has its own roll, and the passive takes effect if one of them succeeds', () => {
  const stage = new PassiveStage('PRO_CAST_BUFF_SELECT', '0.5,DEBUFF,ENEMIES', { defenders: [{ type: 'MONSTER' }] });
  const roll = vi.spyOn(stage.scene, 'isEffectHit').mockReturnValue(false);
  expect(stage.hit()).toBe(false);
  roll.mockReturnValueOnce(true);
  expect(stage.hit()).toBe(true);
  expect(roll.mock.calls.map(([, target, chance]) => [target.id, chance])).toEqual([
    ['D1', 0.5],
    ['D2', 0.5],
    ['D1', 0.5],
    ['D2', 0.5],
  ]);
});

test('HP is only paid for a buff if some is left', () => {
  const stage = new PassiveStage('PRO_LOSE_HP_CAST_BUFF', '1,0.3,BOON');
  const { attacker } = stage;
  stage.hit();
  expect([attacker.attrs.hp, buffsOf(stage)[0]]).toEqual([700, ['BOON']]);
  attacker.attrs.setHP(300);
  expect([stage.hit(), attacker.attrs.hp]).toEqual([false, 300]);
});
