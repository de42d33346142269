import { expect, test } from 'vitest';
import type { PetVo } from './PetVo';
import { representativeOf } from './petOrder';

const pet = (stage: number, level: number, isBattle = false) => ({ stage, level, isBattle }) as PetVo;

test.each<[string, [PetVo, ...PetVo[]], number]>([
  ['the higher level among equal stars', [pet(3, 10), pet(3, 20)], 1],
  ['the first with the most stars before any level', [pet(1, 50), pet(3, 1), pet(3, 5)], 1],
  ['whoever stands in the lineup', [pet(5, 50), pet(1, 1, true)], 1],
  ['the first of equals', [pet(2, 2), pet(2, 2)], 0],
])('of one kind counts %s', (_case, twins, index) => {
  expect(representativeOf(twins)).toBe(twins[index]);
});
