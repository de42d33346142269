import { expect, test } from 'vitest';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { DAY_MS, HOUR_MS } from '#sandbox/game/WorldClock';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { resetGame } from '#test/resetGame';
import { differences, readHoldings } from './holdings';

/** The client looks at its clock once a second. */
const NOTICED_AFTER_MS = 3000;

async function expectRightHoldings(): Promise<void> {
  const found = readHoldings();
  resetGame();
  await game.enter();
  await game.pass(NOTICED_AFTER_MS);
  expect(differences(found, readHoldings())).toBe('');
}

test("setting the device's clock ahead and back changes nothing", async () => {
  await game.login({ stages: ['veteran'] });
  for (const uiId of [UiId.INSTALLATION, UiId.GUARD, UiId.SEEK_WAY]) {
    await game.open(uiId);
    for (const days of [30, -30, 0]) {
      game.deviceAheadMs = days * DAY_MS;
      await game.pass(NOTICED_AFTER_MS);
    }
  }
  await expectRightHoldings();
});

test('a game that has slept with its device knows at once what time it is', async () => {
  await game.login({ stages: ['veteran'] });
  await game.sleep(5 * HOUR_MS);
  expect(Math.abs(TimerMgr.time - game.player.world.now())).toBeLessThan(WAY_MS + 50);
  await game.pass(NOTICED_AFTER_MS);
  await expectRightHoldings();
});

test.each(['sleep', 'skip'] as const)('a week without frames (%s) leaves nothing of the last one', async (wait) => {
  await game.login({ stages: ['veteran'] });
  await game[wait](7 * DAY_MS);
  await game.pass(NOTICED_AFTER_MS);
  await expectRightHoldings();
});

test('what a wrong time of the server has let expire is back when the time is right', async () => {
  await game.login({ stages: ['veteran'] });
  for (const time of [TimerMgr.time + 40 * DAY_MS, TimerMgr.time + NOTICED_AFTER_MS]) {
    TimerMgr.upTime(time);
    await game.pass(NOTICED_AFTER_MS);
  }
  await expectRightHoldings();
});
