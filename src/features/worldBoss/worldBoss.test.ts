import { expect, test } from 'vitest';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CostSOs } from '#model/reward/CostSOs';
import { rows } from '#tables/core/TableWriter';
import { FamousAuctionConfigLO } from '#tables/famousBoss/FamousAuctionConfigLO';
import { useTables } from '#test/useTables';
import { BossSchedule } from './BossSchedule';
import { FamousBossModule } from './FamousBossModule';
import { FamousBossState as State } from './FamousBossState';
import { percentText } from './percentText';
import { stretchShare } from './phaseRules';
import { Robberies } from './Robberies';
import { revivePriceOf } from './revivePrice';
import { auctionRows, reachedRow } from './view/AuctionPreviewWin';
import { textOf } from './view/FamousBossMessageItem';

test.each([
  [0, 0],
  [10, 1 / 3],
  [25, 5 / 6],
  [35, 1],
])('%d minutes into stretches that end at 10, 20 and 30', (minutes, share) => {
  expect(stretchShare([10, 20, 30], minutes)).toBeCloseTo(share);
});

test.each([
  [1, '100%'],
  [0.9999, '99.9%'],
  [0.56789, '56.7%'],
  [0.29, '29%'],
  [0.0012, '0.12%'],
  [1e-9, '0%'],
  [Number.NaN, '0%'],
])('%d of a life is %s', (share, text) => {
  expect(percentText(share)).toBe(text);
});

test.each([
  [100, 100],
  [99.9, 100],
  [50, 50],
  [0, 0],
])('a boss with %d%% of its life has an auction of the level of %d%%', (life, hpPer) => {
  const levels = [0, 30].flatMap((days) => [0, 50, 100].map((each) => ({ id: days + each, days, hpPer: each })));
  useTables(rows(FamousAuctionConfigLO, levels));
  const ofAge = auctionRows(29);
  expect([ofAge.length, reachedRow(ofAge, life)?.hpPer]).toEqual([3, hpPer]);
});

test.each([
  [25, 5],
  [21, 5],
  [20, 4],
  [0.5, 1],
  [0, undefined],
])('at 2 for 10 seconds, a wait of %d seconds costs %s to skip', (seconds, amount) => {
  const row = { onceTime: 10, costItems: CostSOs.CreateSOs('0_1_2') };
  expect(revivePriceOf(row, 1000 * seconds)?.amount).toBe(amount);
});

test('a player who robs twice is one enemy, and the oldest of more than six is forgotten', () => {
  const robberies = new Robberies();
  const rob = (attacker: number, defender: string) =>
    robberies.note({ attacker, attackerName: '', defender, score: 1 }, 1);
  rob(9, '2');
  for (const attacker of [2, 3, 2, 4, 5, 6, 7, 8]) rob(attacker, '1');
  expect(robberies.enemyList).toEqual([3, 4, 5, 6, 7, 8]);
});

test('the log tells a robbery from a gain, and takes no markup from names', () => {
  const gain = { attacker: '2', attackerName: '<b>甲', score: 5, defender: '1' };
  expect(textOf(gain)).toMatch(/^玩家.*获得.*5.*点积分$/);
  expect(textOf(gain)).not.toContain('<b>');
  expect(textOf({ ...gain, defenderName: '乙' })).toMatch(/成功夺走了.*乙/);
});

test('an event without a time for robberies has them from its start', () => {
  const schedule = new BossSchedule(() => {});
  const stateFrom = (start: number) => {
    schedule.set({ prepare: 0, start: TimerMgr.time + start, robber: 0, end: TimerMgr.time + 1e6, days: 1 });
    return schedule.state;
  };
  expect([1000, -1000].map(stateFrom)).toEqual([State.Prepare, State.Robber]);
});

test('the first gain of an event opens its log', () => {
  const model = FamousBossModule.ins;
  model.setEnterVo({ nextReviveTime: 0 } as never);
  model.onScore({ attacker: 1, attackerName: '', score: 1 });
  expect(model.enterVo?.historyVoQueue).toHaveLength(1);
});

test('counts that come without dates leave the event as it was planned', () => {
  const { schedule } = FamousBossModule.ins;
  schedule.set({ prepare: 1, start: 2, robber: 3, end: 4, days: 5 });
  FamousBossModule.ins.setInfo({ attackPlayerTimes: 1, challengeBossTimes: 1 });
  expect([schedule.startTime, schedule.endTime, schedule.days]).toEqual([2, 4, 5]);
});
