import { expect, test } from 'vitest';
import { game } from '#test/driver/GameDriver';

test('x', async () => {
  await game.login({ stages: ['veteran'] });
});
