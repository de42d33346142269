import { expect, test } from 'vitest';
import { buffHandlers } from './buff/buffHandlers';
import { SHBuffEffectType } from './buff/SHBuffEffectType';
import { skillEffects } from './effect/SHSkillEffect';
import { SHSkillEffectType } from './effect/SHSkillEffectType';
import './leaves';
import { SHInitEffectType } from './start/SHInitEffectType';
import { initEffects } from './start/SHInitHelper';

test('there is a handler for every kind of buff, skill effect and start effect in the tables', () => {
  expect(buffHandlers.types().sort()).toEqual(Object.values(SHBuffEffectType).sort());
  expect(skillEffects.types().sort()).toEqual(Object.values(SHSkillEffectType).sort());
  expect(initEffects.types().sort()).toEqual(Object.values(SHInitEffectType).sort());
});
