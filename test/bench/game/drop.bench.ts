import { setImmediate } from 'node:timers/promises';
import { HangNetCmd } from '#battle/modes/hang/HangNetCmd';
import { game } from '../../driver/GameDriver';
import { figure } from '../figure';
import { clientClock } from './ClientClock';
import { enterAsHoarder } from './enterAsHoarder';

/** Some red points wait for the end of a burst of changes. */
const AFTER_DROP_MS = 2000;

figure('one idle drop, with all red points that listen', { budget: 1 }, async () => {
  await enterAsHoarder();
  const timeOf = async (job?: () => Promise<unknown>) => {
    const start = clientClock.now;
    await job?.();
    await setImmediate();
    game.ms(AFTER_DROP_MS);
    return clientClock.now - start;
  };
  // A leader drops something of every kind. The frames that follow also run without a drop: they are subtracted.
  return async () => (await timeOf(() => HangNetCmd.ins.killIdleMonster(true))) - (await timeOf());
});
