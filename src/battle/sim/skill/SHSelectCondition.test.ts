import { expect, test } from 'vitest';
import { BuffStage } from '#test/battle/BuffStage';
import { UnitState } from '../data/UnitState';
import type { SHUnitInitData } from '../unit/SHUnitInitData';
import { isMomentFor } from './SHSelectCondition';

const MONSTER: SHUnitInitData = {
  baseId: null,
  modelId: 1,
  weapon: null,
  values: { HP: 1, HP_MAX: 1 },
  fightScore: 1,
  type: 'MONSTER',
};

test.each([
  ['ALWAYS', () => {}],
  ['BE_HIT', ({ defender }) => defender.changeActionState('BE_HIT')],
  ['TARGET_HAS_SHIELD', ({ defender }) => defender.addShield(1, 5)],
  ['TARGET_HAS_USEBUFF', (stage) => stage.add()],
  ['TARGET_HP_THAN_OWNER', ({ attacker }) => attacker.attrs.setHP(999)],
  ['TARGET_BE_CONTROL', ({ defender }) => defender.addUnitState(UnitState.STUN)],
  ['OWNER_HP_LESS_THAN_PERCENT', ({ attacker }) => attacker.attrs.setHP(499)],
  ['TARGET_MP_GREATER_THAN_PERCENT', ({ defender }) => defender.attrs.setMP(501)],
  ['TARGET_MP_THAN_OWNER_PER_MP', ({ attacker }) => attacker.attrs.setMP(0)],
  ['ENEMY_COUNT_GREATER_THAN_ONE', ({ scene }) => scene.unitMgr.createUnit(MONSTER, false)],
] satisfies [string, (stage: BuffStage) => unknown][])('a hidden weapon may wait for its moment: %s', (id, bring) => {
  const stage = new BuffStage({ effectType: 'DECAY', dispelType: 'USEFUL' });
  const { attacker, defender } = stage;
  defender.attrs.setMP(500);
  attacker.attrs.setMP(500);
  expect(isMomentFor(id, attacker, defender)).toBe(id === 'ALWAYS');
  bring(stage);
  expect(isMomentFor(id, attacker, defender)).toBe(true);
});
