import { expect, test } from 'vitest';
import '#model/reward/RewardSOs';
import { rows } from '#tables/core/TableWriter';
import { LotteryConfigLO } from '#tables/lottery/LotteryConfigLO';
import { LotteryThemeOddConfigLO } from '#tables/lottery/LotteryThemeOddConfigLO';
import { LotteryWishBaseConfigLO } from '#tables/lottery/LotteryWishBaseConfigLO';
import { useTables } from '#test/useTables';
import { LotteryModule } from './LotteryModule';
import { plainPercent } from './odds';
import { bestOf, oddsOf } from './pools/LotteryPool';
import { WishLotteryMgr } from './pools/WishLotteryMgr';

const paid = (id: number, actions: number) => ({
  id,
  type: 'ARTS',
  actions,
  costs: '2_1_1',
  notHitTimes: 50,
  activityId: 7,
});
const free = (id: number, actions = 1) => ({ id, type: 'ARTS', actions });
const record = { id: 1, notHitTimes: 47, total: 47, specialRewardTimes: 0 };

test.each([
  { table: [paid(1, 1), paid(2, 10)], one: 1, many: 2, gratis: undefined },
  { table: [paid(1, 10), paid(2, 1), paid(3, 5)], one: 2, many: 3, gratis: undefined },
  { table: [free(1), paid(2, 1), free(3)], one: 2, many: undefined, gratis: 3 },
])('a pool finds its rows in any order: one $one, many $many, free $gratis', ({ table, one, many, gratis }) => {
  useTables(rows(LotteryConfigLO, table));
  const pool = LotteryModule.ins.pool('ARTS');
  expect([pool.oneLotteryLo?.id, pool.manyLotteryLo?.id, pool.freeLotteryLo?.id]).toEqual([one, many, gratis]);
});

test('a reply moves the guarantee and the wish, and only a free row counts for the day', () => {
  useTables(
    rows(LotteryConfigLO, [free(1, 10), paid(2, 1)]),
    rows(LotteryWishBaseConfigLO, [{ id: 7, wishTimes: 10 }]),
  );
  const model = LotteryModule.ins;
  expect(model.pool('ARTS').reDrawLotteryNum).toBe(50);

  for (const row of LotteryConfigLO.getAll()) model.updateLottery(row, { score: 0, record, wishDrawCntMap: { 7: 4 } });
  expect(model.pool('ARTS').reDrawLotteryWishNum).toBe(6);
  expect([model.pool('ARTS').reDrawLotteryNum, model.lotteryTimes(1), model.lotteryTimes(2)]).toEqual([3, 10, 0]);
  model.onZeroHour();
  expect(model.lotteryTimes(1)).toBe(0);
  expect(model.pool('ARTS').isFreeLotteryTimes).toBe(false);
});

test('the wishes of the companions make no wish pool', () => {
  const types = ['PET_LOTTERY', 'WISH', 'WISH'];
  useTables(
    rows(
      LotteryConfigLO,
      types.map((type, id) => ({ id, type, activityId: 7 })),
    ),
  );
  expect(WishLotteryMgr.ins.lotteryTypes).toEqual(['WISH']);
});

test('the best prizes come first, whatever group of the odds names them', () => {
  useTables(
    rows(
      LotteryThemeOddConfigLO,
      ['103_2_1,103_1_1', '103_5_1,103_5_10'].map((rews, id) => ({ id, themeId: 'PETS', rews })),
    ),
  );
  const kinds = [1, 2, 5].map((quality) => ({ quality }));
  const best = bestOf(oddsOf('PETS'), ({ code }) => kinds.find(({ quality }) => quality === code));
  expect(best.map(({ quality }) => quality)).toEqual([5, 2, 1]);
});

test('a percentage has no binary noise', () => {
  expect([0.07, 0.288, 0.00001].map(plainPercent)).toEqual(['7%', '28.8%', '0.001%']);
});
