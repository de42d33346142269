import { expect, test } from 'vitest';
import { App } from '#framework/App';
import { game } from './GameDriver';

test('the client launches against the local world without a screen', async () => {
  await game.launch();
  expect(App.config.channelObj?.name).toBe('local');
});
