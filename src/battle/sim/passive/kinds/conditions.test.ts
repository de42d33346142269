import { expect, test } from 'vitest';
import { PassiveStage } from '#test/battle/PassiveStage';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import { UnitState } from '../../data/UnitState';
import type { SHPassiveType } from '../SHPassiveType';

const note = (key: SHTempInfoKey.CRITICAL | SHTempInfoKey.LAST_SECTION) => (stage: PassiveStage) =>
  stage.context.addTempInfo(stage.attacker, key, true);

/** Kinds with one condition and a bonus for the hit, and what must happen to fulfil the condition. */
test.each<[SHPassiveType, string, (stage: PassiveStage) => void]>([
  ['BE_CONTROL_ADD_PER_DAMAGE', '1', ({ defender }) => defender.addUnitState(UnitState.STUN)],
  ['T_SILENCE_OR_STUN_ADD_PER_DAMAGE', '1', ({ defender }) => defender.addUnitState(UnitState.SILENCE)],
  ['T_HP_PER_UNDER_ADD_PER_DAMAGE', '0.5,1', ({ defender }) => defender.attrs.setHP(500)],
  ['T_HP_UNDER_IMPRO_DAMAGE', '1', ({ defender }) => defender.attrs.setHP(999)],
  ['TARGET_HAS_SHIELD_DAMAGE', '1', ({ defender }) => defender.addShield(1, 9)],
  ['T_HAS_BT_PRO_ADD_PER_DAMAGE', 'BAD,1,1', (stage) => stage.give(stage.defender, 'DEBUFF')],
  ['CRIT_ADD_PER_DAMAGE', '1', note(SHTempInfoKey.CRITICAL)],
  ['TARGETS_LESS_ADD_PER_DAMAGE', '1,1', (stage) => stage.cast()],
  ['SKILL_EXTRA_DAMAGE', '1,true', (stage) => stage.cast()],
  ['LAST_SECTION_CAST_BUFF', '1,true,BOON', note(SHTempInfoKey.LAST_SECTION)],
  ['KILL_CAST_BUFF', '1,true,BOON', ({ defender }) => defender.addUnitState(UnitState.DEATH)],
])('%s only takes effect under its condition', (type, content, happen) => {
  const stage = new PassiveStage(type, content);
  stage.cast('DAO_NORMAL').targets = [stage.defender, stage.defender];
  expect(stage.hit()).toBe(false);
  happen(stage);
  expect(stage.hit()).toBe(true);
});
