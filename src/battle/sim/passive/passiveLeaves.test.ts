import { expect, test } from 'vitest';
import '../leaves';
import { passiveConditions, passiveDefinitions, passiveExecutors } from './passiveLeaves';
import { SHPassiveCondition } from './SHPassiveCondition';
import { SHPassiveEffectType } from './SHPassiveEffectType';
import { SHPassiveType } from './SHPassiveType';

test('there is a handler for every kind of passive, condition and effect in the tables', () => {
  expect(passiveDefinitions.types().sort()).toEqual(Object.values(SHPassiveType).sort());
  expect(passiveConditions.types().sort()).toEqual(Object.values(SHPassiveCondition).sort());
  expect(passiveExecutors.types().sort()).toEqual(Object.values(SHPassiveEffectType).sort());
});
