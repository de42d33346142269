import { beforeEach, expect, test } from 'vitest';
import { PlayerModule } from '#model/player/PlayerModule';
import { promotionOf } from './promotion';
import { recordNotes } from './recordNotes';

const row = { promotionRules: [0.2, 0.2], floorLimit: 10 };

test.each([
  [1, 10, 'up'],
  [2, 10, 'up'],
  [3, 10, undefined],
  [8, 10, undefined],
  [9, 10, 'down'],
  [1, 9, undefined],
  [0, 10, undefined],
  [-1, 10, undefined],
])('rank %i of %i goes %s', (rank, size, way) => {
  expect(promotionOf(rank, size, row)).toBe(way);
});

beforeEach(() => Object.assign(PlayerModule.ins.vo, { id: '7' }));

const player = (id: string) => ({ id, name: id, icon: 1, iconOutLine: 1 });

test.each([
  ['7', 'ATTACK', 30, -15, '积分:+30', '积分:-15'],
  ['7', 'ATTACK', 0, 0, '积分:+0', '积分:-0'],
  ['7', 'DEFEND', 0, 0, '积分:-0', '积分:-0'],
  ['8', 'DEFEND', 0, 0, '积分:-0', '积分:+0'],
])('a battle that %s begins and that ends with %s', (id, result, attackIntegral, defendIntegral, ...notes) => {
  const record = { attack: player(id), defend: player('9'), result, attackIntegral, defendIntegral };
  expect(recordNotes(record)).toEqual(notes);
});
