import { expect, test } from 'vitest';
import type { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { SystemModule } from '#model/system/SystemModule';
import { rows } from '#tables/core/TableWriter';
import { CommonGiftConfigLO } from '#tables/gifts/CommonGiftConfigLO';
import { LimitGiftConfigLO } from '#tables/gifts/LimitGiftConfigLO';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import { useTables } from '#test/useTables';
import { CommonGiftParser } from './common/CommonGiftParser';
import { LimitGiftParser } from './limit/LimitGiftParser';

const { CHARGE, SOLD_OUT } = PurchaseState;
const activityId = 1;

function holding<Parser extends BaseActivityParser>(parser: Parser, content: Parser['content']): Parser {
  parser.init({ id: activityId, startTime: 0, rewardTime: Infinity, endTime: Infinity, content });
  return parser;
}

test.each([
  // Limits of the day and in all, bought today and in all, what is left, state.
  [3, 5, 1, 4, 1, CHARGE],
  [3, 0, 3, 9, 0, SOLD_OUT],
  [0, 5, 0, 2, 3, CHARGE],
  [1, 3, 0, 3, 0, SOLD_OUT],
  [0, 0, 7, 7, -1, CHARGE],
  [-1, -1, 7, 7, -1, CHARGE],
])('limits %i and %i after %i and %i purchases leave %i', (dailyLimit, totalLimit, today, total, left, state) => {
  useTables(rows(LimitGiftConfigLO, [{ id: 1, activityId, chargeId: 1, dailyLimit, totalLimit }]));
  const parser = holding(new LimitGiftParser(), { dailyBuyTimes: { 1: today }, buyRecords: { 1: total } });
  expect([parser.dailyResidueTimes(1), parser.getState(1)]).toEqual([left, state]);
});

test('limited gifts are listed by price, the sold out last, and of one price as the table has them', () => {
  const gift = { activityId, totalLimit: 1 };
  useTables(
    rows(ChargeGoodsLO, [{ id: 1, price: 600 }]),
    rows(LimitGiftConfigLO, [{ ...gift, id: 9, chargeId: 1 }, ...[4, 3, 2].map((id) => ({ ...gift, id }))]),
  );
  const parser = holding(new LimitGiftParser(), { buyRecords: { 4: 1 } });
  expect(parser.newServiceGiftLosSort().map(({ id }) => id)).toEqual([3, 2, 9, 4]);
});

test('common gifts are listed by price once they are on sale; midnight restocks only the daily ones', () => {
  const gift = { activityId, buyLimit: 1 };
  useTables(
    rows(
      ChargeGoodsLO,
      [100, 300, 600].map((price) => ({ id: price, price })),
    ),
    rows(CommonGiftConfigLO, [
      { ...gift, id: 1, chargeId: 600 },
      { ...gift, id: 2, chargeId: 100 },
      { ...gift, id: 3, chargeId: 300 },
      { ...gift, id: 4, showHours: 48, dailyReset: true },
    ]),
  );
  const openedAt = TimerMgr.time;
  const saleTime = openedAt + 48 * DateUtil.ONE_HOUSE;
  SystemModule.ins.onInit({ systemTime: openedAt, systemOpen: openedAt });
  const parser = holding(new CommonGiftParser(), { gifts: { 2: 1, 4: 1 } });
  const listed = () => parser.giftsData.map(({ id }) => id);
  expect(listed()).toEqual([3, 1, 2]);
  expect(parser.getRefreshTime()).toBeCloseTo(saleTime, -3);

  TimerMgr.initTime(saleTime + 1000);
  parser.updateActivityInfo({});
  expect(listed()).toEqual([3, 1, 4, 2]);
  parser.zeroUpdate();
  expect([listed(), parser.getRefreshTime()]).toEqual([[4, 3, 1, 2], -1]);
});
