import { beforeEach, expect, test, vi } from 'vitest';
import { TimerMgr } from '#framework/time/TimerMgr';
import { rows } from '#tables/core/TableWriter';
import { RankingConfigLO } from '#tables/ranking/RankingConfigLO';
import { useTables } from '#test/useTables';
import { BaseRankData } from './BaseRankData';
import { RankingModule } from './RankingModule';
import { RankingNetCmd } from './RankingNetCmd';
import { TableRewardData } from './reward/TableRewardData';

const tower = new BaseRankData('TOWER');
const page = (ranks: number[], own = 0) => ({
  type: 'TOWER',
  maxSize: 8,
  list: ranks.map((rank) => ({ rank, value: 12 })),
  askerRankInfo: { rank: own, value: 5 },
});
const ranksOf = (entries: { rank: number }[]) => entries.map(({ rank }) => rank);

function rewardsFor(ranks: number[], unpaid?: number): TableRewardData {
  const list = (rank: number) => (rank === unpaid ? [] : [{ type: 'ITEM', code: rank, amount: 1 }]);
  const data = new TableRewardData('TOWER', () => [
    { uiId: 'TAB', rows: ranks.map((rank) => ({ rank, rewards: { list: list(rank) } })) },
  ]);
  data.onInject();
  return data;
}

beforeEach(() => useTables(rows(RankingConfigLO, [{ id: 'TOWER', limit: 3, otherContent: '$V层$V' }])));

test('the limit cuts each page, sub keys are rankings of their own, and only a list starts over', () => {
  const model = RankingModule.ins;
  model.upRankList(page([1, 2, 4, 5]), 1, 0);
  expect(tower.hasMore()).toBe(true);
  model.upRankList(page([6, 7, 8, 9]), 2);
  model.upRankList(page([1], 7), 1, 5);
  expect(ranksOf(tower.getRanks())).toEqual([1, 2, 4, 6, 7, 8]);
  expect([ranksOf(tower.getTopThree()), tower.hasMore()]).toEqual([[1, 2], false]);
  expect([tower.getMyRank(), tower.getMyRank(5)?.rank]).toEqual([undefined, 7]);
  expect([tower.getValue(tower.getRanks()[0]), tower.getValue()]).toEqual(['12层$V', '0层$V']);

  vi.spyOn(RankingNetCmd.ins, 'getRankList').mockImplementation(() => {});
  model.getRanking('TOWER', 1);
  expect(tower.getRanks()).toHaveLength(6);
  void tower.requestRanking(1);
  expect([tower.getRanks(), ranksOf(tower.getRanks(5))]).toEqual([[], [1]]);
});

test('the own rank comes from the reply under its sub key, not from what was stored', async () => {
  RankingModule.ins.upRankList(page([1], 99), 1);
  vi.spyOn(RankingNetCmd.ins, 'netGetRankList').mockImplementation((_type, _sub, _page, onDone) => {
    onDone?.(page([1], 4));
    return true;
  });
  expect((await rewardsFor([1]).getSelfRanking(2))?.rank).toBe(4);
});

test.each([
  { ranks: [1, 2, 4, 11], titles: ['img_ph_icon_no1', '2-3', '4-10', '11+'], earned: { 0: 0, 3: 2, 10: 4, 500: 11 } },
  { ranks: [4, 5, 11], unpaid: 11, titles: ['4', '5-10'], earned: { 3: 0, 10: 5, 11: 0 } },
  { ranks: [1000, 3000], titles: ['1000-2999', '3000+'], earned: { 900: 0, 3000: 3000 } },
])('rows $ranks make the bands $titles', ({ ranks, unpaid, titles, earned }) => {
  const data = rewardsFor(ranks, unpaid);
  expect(data.getRewardDataByType('TAB')?.map(({ title }) => title)).toEqual(titles);
  for (const [rank, code] of Object.entries(earned)) {
    expect(data.getSelfReward('TAB', Number(rank))[0]?.code ?? 0).toBe(code);
  }
});

test.each([
  ['Monday', 6],
  ['Sunday', 12],
])('on a %s the week ends with Sunday', (_name, day) => {
  TimerMgr.initTime(new Date(2025, 0, day, 10).getTime());
  expect(rewardsFor([]).getEndWeekTime()).toBe(new Date(2025, 0, 12, 23, 59, 59, 999).getTime());
});
