import { expect, test } from 'vitest';
import { values } from '#tables/core/TableWriter';
import { CorpsTrialValueConfigLO } from '#tables/guildTrial/CorpsTrialValueConfigLO';
import { useTables } from '#test/useTables';
import { killTiers } from './killTiers';
import { TrialRanks } from './TrialRanks';

test.each([
  [0, 0, 12],
  [5, 0, 12],
  [12, 12, 24],
  [30, 24, undefined],
])('%i hours after the level began', (elapsed, now, next) => {
  const tiers = killTiers([{ hours: 24 }, { hours: 0 }, { hours: 12 }], elapsed);
  expect([tiers.now?.hours, tiers.next?.hours]).toEqual([now, next]);
});

test('a ranking that was empty is asked for again, as members may have fought since', () => {
  const day = { FREE_TIMES: 3, BUY_TIMES_COSTS: '', BUY_TIMES_MAX_LIMIT: 0, MAX_ASSISTANCE_TIMES: 0 };
  useTables(values(CorpsTrialValueConfigLO, { ...day, MAX_BE_ASSIST_TIMES: 0, RANK_MAX_SIZE: 50 }));
  const asked: number[][] = [];
  const ranks = new TrialRanks((level, from, to) => asked.push([level, from, to]));
  ranks.keep(1, 0, { rank: [], maxSize: 0 });
  ranks.reload(1);
  expect(asked).toEqual([[1, 0, 10]]);
});
