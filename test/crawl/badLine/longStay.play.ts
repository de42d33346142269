import { expect, test } from 'vitest';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { HOUR_MS } from '#sandbox/game/WorldClock';
import { game } from '#test/driver/GameDriver';
import { isLit } from '#test/isLit';
import { resetGame } from '#test/resetGame';
import { differences, readHoldings } from './holdings';

/** In days: over a night, over a Monday, and over the ends of events and seasons. */
const STAYS = [1, 5, 8, 14];
/** Short enough to find what opens for some hours a day both open and closed. */
const STEP_HOURS = 6;
/** The client looks at its clock once a second. */
const NOTICED_AFTER_MS = 1500;

const litPoints = () => Object.values(RedPointId).filter(isLit);

test('a client that is never closed holds what the server does, and lights the same red points', async () => {
  await game.login({ stages: ['veteran'] });
  for (const days of STAYS) {
    for (let hours = 0; hours < 24 * days; hours += STEP_HOURS) {
      await game.skip(STEP_HOURS * HOUR_MS);
      await game.pass(NOTICED_AFTER_MS);
    }
    const found = readHoldings();
    const lit = litPoints();
    resetGame();
    await game.enter();
    await game.pass(NOTICED_AFTER_MS);
    expect.soft(differences(found, readHoldings()), `after ${days} days`).toBe('');
    expect.soft(lit, `after ${days} days`).toEqual(litPoints());
  }
});
