import { expect, test } from 'vitest';
import { RewardModel } from '#model/reward/RewardModel';
import { rows } from '#tables/core/TableWriter';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { useTables } from '#test/useTables';
import './GemstoneParser';

test('a gem is named by its level', () => {
  useTables(rows(GemstoneLevelConfigLO, [{ id: 103, level: 3, name: '赤血石' }]));
  const gem = RewardModel.ins.getClientParser({ type: 'GEMSTONE', code: 103, amount: 1 }, false);
  expect(gem?.getName()).toBe('3级赤血石');
});
