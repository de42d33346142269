import { expect, test } from 'vitest';
import { game } from './GameDriver';

test("a player enters the game without a screen, in the game's own time", async () => {
  const startedAt = Date.now();
  await game.login();
  expect(game.player.name).toBe('令狐冲');
  game.ms(60_000);
  expect(Date.now() - startedAt).toBeLessThan(60_000);
});

test('a tap goes to what lies on top', async () => {
  await game.launch();
  await game.until(() => game.sees('UpdateNoticeWin/closeBtn'), 'the notice');
  game.ms(500);
  game.tap('ChooseServerScene/enterBtn');
  expect(game.sees('ChooseServerScene/waitTF')).toBe(false);
  game.tap('UpdateNoticeWin/closeBtn');
  game.ms(500);
  game.tap('ChooseServerScene/enterBtn');
  expect(game.sees('ChooseServerScene/waitTF')).toBe(true);
});
