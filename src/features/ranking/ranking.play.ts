import { expect, test, vi } from 'vitest';
import { GroupFightingRankView } from '#features/groupFighting/view/GroupFightingRankView';
import { CorpsNetCmd } from '#features/guild/CorpsNetCmd';
import { CorpsRankWin } from '#features/guild/hall/CorpsRankWin';
import { CorpsMatchModule } from '#features/guild/war/CorpsMatchModule';
import { openTowerRanking } from '#features/teamTower/view/TeamDungeonTeamRankView';
import { App } from '#framework/App';
import { nextMidnight } from '#framework/time/midnights';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { FeatureEntries } from '#main/FeatureEntries';
import { RewardSOs } from '#model/reward/RewardSOs';
import { RankingModuleIdx as Idx } from '#net/protocol/RankingModuleIdx';
import convoy from '#sandbox/features/convoy';
import { HOUR_MS, MINUTE_MS } from '#sandbox/game/WorldClock';
import { game } from '#test/driver/GameDriver';
import { TabData } from '#ui/frames/TabData';
import { LayerType } from '#ui/layers/LayerType';
import { createView } from '#ui/layout/bind';
import { VList } from '#ui/list/VList';
import { BaseRankData } from './BaseRankData';
import { RankingModule } from './RankingModule';
import { RankingNetCmd } from './RankingNetCmd';
import { RankType } from './RankType';
import { TableRewardData } from './reward/TableRewardData';
import { CommonRankRewardWin } from './reward/view/CommonRankRewardWin';
import { CorpsRankView } from './view/CorpsRankView';
import { RankingView } from './view/RankingView';
import { RankingWin } from './view/RankingWin';
import { RankListView } from './view/RankListView';
import { fillBoard } from './view/rankBoard';

/** What the models ask after the login has been answered by then. */
const ASKED_MS = 1000;

test('a ranking loads its pages as it is scrolled, none beyond its end, and begins anew in another tab', async () => {
  await game.login({ stages: ['veteran'] });
  const [players, guilds] = [new BaseRankData(RankType.GUARD_PLAYER), new BaseRankData(RankType.GUARD_CORPS)];
  RankingWin.openUI([players, guilds]);
  await game.untilSeen('RankingItem');
  const rankList = game.node('RankingWin/rankList').getComponent(VList) as VList;
  for (const length of [37, 57, 58]) {
    rankList.scrollTo(rankList.array.length - 1);
    await game.until(() => rankList.array.length === length, `${length} rows`);
    // Models ask for the first page too, to know the player's place.
    RankingModule.ins.getRanking(RankType.GUARD_PLAYER, 1);
    await game.pass(100);
  }
  expect(players.hasMore()).toBe(false);
  expect(game.text('selfView/rankTF')).toBe(`${players.getMyRank()?.rank}`);
  expect(players.getRanks()[10]?.playerVo?.name).toBe(RankingModule.ROBOT_NAME);
  const { y } = rankList.scrollOffset;
  game.player.stateOf(convoy).score = 1000;
  await game.until(() => game.text('selfView/rankTF') === '1', 'the new place');
  expect([rankList.array.length, rankList.scrollOffset.y]).toEqual([58, y]);

  game.tap('RankingWin/帮派榜');
  expect([rankList.array, game.sees('虚位以待'), game.sees('榜上尚有空位，静候少侠')]).toEqual([[], false, false]);
  await game.until(() => rankList.array.length === 17, 'the guilds');
  expect([game.text('topOne/nameTF'), game.text('selfView/rankTF')]).toEqual([
    '栖剑山庄',
    `${guilds.getMyRank()?.rank}`,
  ]);
});

const ofGuilds = new TabData(UiId.GUARD_COPRS_RANK, CorpsRankView, [new BaseRankData(RankType.GUARD_CORPS)]);
const ofStages = new TabData(UiId.GROUP_FIGHTING_RANK, GroupFightingRankView, [
  new BaseRankData(RankType.GROUP_FIGHTING),
]);
test.each([
  ['a ranking', () => RankingWin.openUI(new BaseRankData(RankType.GUARD_PLAYER)), 'RankingItem'],
  ['a tab of guilds', () => RankingWin.openUI1([ofGuilds], 0), 'CorpsRankItem'],
  ['a tab of stages', () => RankingWin.openUI1([ofStages], 0), 'GroupFightingRankListItem'],
  ['a ranking of teams', openTowerRanking, 'TeamDungeonTeamRankListItem'],
  ['the own reward', () => CommonRankRewardWin.openUI([RankType.GUARD_PLAYER]), 'selfView/rewardContentBox'],
  ['the own reward in a group', () => CommonRankRewardWin.openUI([RankType.GROUP_ARENA]), 'selfView/rewardContentBox'],
])('%s whose reply was lost with the line is asked for again', async (_name, open, path) => {
  await game.login({ stages: ['veteran'] });
  await game.pass(ASKED_MS);
  vi.spyOn(RankingNetCmd.ins, 'getRankList').mockImplementationOnce(() => {});
  open();
  await game.pass(500);
  game.player.line?.cut();
  await game.untilSeen(path);
});

test.each([
  ['a tab of guilds', () => RankingWin.openUI1([ofGuilds], 0), '1'],
  ['the own reward', () => CommonRankRewardWin.openUI([RankType.GUARD_PLAYER]), '我的排名：1'],
  ['the guilds by power', () => CorpsRankWin.openUI(), '1'],
])('%s that stays open follows the places', async (_name, open, first) => {
  await game.login({ stages: ['veteran'] });
  open();
  await game.until(() => game.sees('selfView') && /\d/.test(game.text('selfView/rankTF')), 'the own place');
  expect(game.text('selfView/rankTF')).not.toBe(first);
  game.player.stateOf(convoy).score = 50_000;
  vi.spyOn(CorpsNetCmd.ins, 'getRanking').mockImplementation((_page, onPage) => onPage({ selfIndex: 1 }));
  await game.until(() => game.text('selfView/rankTF') === first, 'the new place');
});

test('further pages are asked for again, refused or lost with the line', async () => {
  await game.login({ stages: ['veteran'] });
  RankingWin.openUI(new BaseRankData(RankType.GUARD_PLAYER));
  await game.untilSeen('RankingItem');
  const rankList = game.node('RankingWin/rankList').getComponent(VList) as VList;
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.COMMAND_RANK_LIST, at: 'refusal' });
  rankList.scrollTo(rankList.array.length - 1);
  await game.until(() => rankList.array.length === 37, 'the second page');
  vi.spyOn(RankingNetCmd.ins, 'getRankList').mockImplementationOnce(() => {});
  rankList.scrollTo(rankList.array.length - 1);
  await game.pass(500);
  game.player.line?.cut();
  await game.until(() => rankList.array.length === 57, 'the third page');
});

test('the reward window reads its table anew at every opening, and shows what the own rank earns', async () => {
  let prize = '0_1_100';
  const rows = () => [1, 2, 51].map((rank) => ({ rank, rewards: new RewardSOs(rank === 2 ? prize : '0_1_7') }));
  const data = new TableRewardData(RankType.CORPS_BOSS, () => [{ uiId: UiId.EMAIL, rows: rows() }]);
  FeatureEntries.add('test', { rankRewards: (registry) => registry.reg(data) });
  await game.login({ stages: ['veteran'] });
  prize = '0_1_321';
  CommonRankRewardWin.openUI([RankType.CORPS_BOSS]);
  await game.untilSeen('selfView/321');
  expect(game.text('selfView/rankTF')).toBe('我的排名：37');
});

test('a reward tab that is open at its payment counts down to the next', async () => {
  await game.login({ stages: ['veteran'] });
  CommonRankRewardWin.openUI([RankType.ABATTOIR], UiId.ABATTOIR_DAILY);
  await game.untilSeen('CommonRankRewardWin/timeTF');
  await game.skip(nextMidnight() - TimerMgr.time);
  await game.untilSeen('结算中');
  await game.skip(MINUTE_MS);
  await game.until(() => game.text('CommonRankRewardWin/timeTF').startsWith('23:5'), 'the next countdown');
});

test.each([
  [RankType.CORPS_BOSS_CORPS, '倒计时:已结束'],
  [RankType.CORPS_MATCH, undefined],
])('once what %s is paid for has ended, its reward tab says %s', async (rankType, expected) => {
  await game.login({ stages: ['veteran'] });
  const { calendar } = CorpsMatchModule.ins;
  await game.pass(ASKED_MS);
  if (calendar.times) calendar.set({ ...calendar.times, seasonEndTime: TimerMgr.time - 1 });
  await game.skip(13.5 * HOUR_MS); // the boss goes at eleven in the evening
  CommonRankRewardWin.openUI([rankType]);
  await game.untilSeen('RankRewardItem');
  expect(game.sees('CommonRankRewardWin/timeTF') ? game.text('CommonRankRewardWin/timeTF') : undefined).toBe(expected);
});

test.each([
  { ranks: [2, 2], places: ['虚位以待', '甲', '乙'] },
  { ranks: [2, 2, 3], places: ['甲', '乙', '丙'] },
  { ranks: [1, 3], places: ['甲', '乙', '虚位以待'] },
])('the podium has room for all who are at the places $ranks', async ({ ranks, places }) => {
  await game.login();
  const board = createView(RankingView);
  const best = ranks.map((rank, index) => ({
    rank,
    value: 1,
    playerVo: { id: 1, name: '甲乙丙'[index] ?? '', roleId: 1001 },
  }));
  const data = Object.assign(new BaseRankData(RankType.MAIN_LINE), { getTopThree: () => best });
  fillBoard(board, data);
  expect([board.topOne, board.topTwo, board.topThree].map(({ nameTF }) => nameTF.text)).toEqual(places);
});

test('a summary asks again and again while it is shown, and no more once it has gone', async () => {
  await game.login();
  const asked = vi.spyOn(RankingModule.ins, 'getRanking');
  const summary = createView(RankListView);
  Object.assign(summary, { rankTypes: [RankType.MAIN_LINE], isAutoUpdate: true, updateInterval: 400 });
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(summary);
  await game.pass(1000);
  summary.node.removeSelf();
  await game.pass(1000);
  expect(asked).toHaveBeenCalledTimes(3);
});
