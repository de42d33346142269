import { expect, test } from 'vitest';
import { game } from '#test/driver/GameDriver';
import { unreadableRewards } from './tools/commands/tableReport';

test('the local world has no reward without a name', async () => {
  await game.login();
  expect(unreadableRewards()).toEqual([]);
});
