import { expect, test, vi } from 'vitest';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { useTables } from '#test/useTables';
import { findRecord, offeredIds } from './goodsRecords';
import { MallHelper } from './MallHelper';
import { MallModule } from './MallModule';
import { limitText, paidRefreshLimit } from './mallRules';

test.each([
  ['0 0 0 1 * 1', '每月', '当月'],
  ['0 0 0 ? * 1', '每周', '这周'],
  ['0 0 0 1,15 * *', '每日', '今日'],
  ['', '', ''],
])('the period of "%s"', (cron, inLabels, inToasts) => {
  expect([MallHelper.ins.limitDesc(cron), MallHelper.ins.limitDesc(cron, 2)]).toEqual([inLabels, inToasts]);
});

test('locked goods stand last, and each condition is tested once', () => {
  const condition = [{ type: 'LEVEL', content: '9' }];
  const goods = [{ sort: 0, condition }, { sort: 3 }, { sort: 1 }];
  useTables(
    rows(
      GoodsSettingLO,
      goods.map((each, id) => ({ id, mallId: 'A', ...each })),
    ),
  );
  const check = vi.spyOn(ConditionMgr, 'checkExpressCondition').mockImplementation((elements) => !elements);
  expect(MallHelper.ins.getGoodsLoById('A').map(({ id }) => id)).toEqual([2, 1, 0]);
  expect(check).toHaveBeenCalledTimes(3);
});

test("a refreshing mall's keys say nothing of its goods", () => {
  const records = { 1: { count: 2, goods: '7#a' }, 2: { count: 1, goods: '1#b' } };
  expect(findRecord({ records }, 1)).toBe(records[2]);
  expect(findRecord({ records }, 2)).toBeUndefined();
  expect(offeredIds({ records })).toEqual(['7', '1']);
  expect(offeredIds({ records, showOrder: [2, 9, 1] })).toEqual(['1', '7']);
});

test('a goods without a limit of its own has that of the VIP level', () => {
  const goods = [{ vipLimit: [5, 8, 10], saleStatus: 'DAY' }, { limit: 3, vipLimit: [5] }, {}];
  useTables(
    rows(
      GoodsSettingLO,
      goods.map((each, id) => ({ id, mallId: 'A', ...each })),
    ),
  );
  PlayerModule.ins.vo.vip = 2;
  MallModule.ins.onInit({ A: { buyLog: { records: { 0: { count: 4, goods: 0 } } } } });
  expect(GoodsSettingLO.getAll().map(limitText)).toEqual(['日限购:6', '限购:3', '']);
});

test('paid refreshes by realm', () => {
  const setting = { limit: 0, refLimit: [0, 3, 0, 5] };
  expect([0, 2, 9].map((realm) => paidRefreshLimit(setting, realm))).toEqual([0, 3, 5]);
});
