import { expect, test } from 'vitest';
import { killTiers } from './killTiers';

test.each([
  [0, 0, 12],
  [5, 0, 12],
  [12, 12, 24],
  [30, 24, undefined],
])('%i hours after the level began', (elapsed, now, next) => {
  const tiers = killTiers([{ hours: 24 }, { hours: 0 }, { hours: 12 }], elapsed);
  expect([tiers.now?.hours, tiers.next?.hours]).toEqual([now, next]);
});
