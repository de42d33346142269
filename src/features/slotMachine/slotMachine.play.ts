import { expect, test } from 'vitest';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { game } from '#test/driver/GameDriver';
import { isLit } from '#test/isLit';

test('the first draw of a day is free, the next has its price, and their number earns an achievement', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('TIGER_MACHINE');
  game.tap('lotteryBtn');
  game.tap('lotteryBtn');
  await game.closeRewards();
  expect([game.text('achPlate/numTF'), game.text('cost/costTF')]).toEqual(['4', '60']);

  game.tap('lotteryBtn');
  await game.closeRewards();
  for (const place of [1, 2]) {
    expect(isLit('TIGER_MACHINE')).toBe(true);
    game.tap(`achBar/MilestoneMarker#${place}/prizeCell`);
    await game.closeRewards();
    expect(game.sees(`achBar/MilestoneMarker#${place}/getImg`)).toBe(true);
  }
  expect(isLit('TIGER_MACHINE')).toBe(false);

  await game.skip(DAY_MS);
  await game.untilSeen('本次免费');
  expect(isLit('TIGER_MACHINE')).toBe(true);
});
