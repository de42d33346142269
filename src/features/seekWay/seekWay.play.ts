import { expect, test, vi } from 'vitest';
import { ScrollView } from '#engine/controls/ScrollView';
import { Label } from '#engine/text/Label';
import { RankingNetCmd } from '#features/ranking/RankingNetCmd';
import { RankType } from '#features/ranking/RankType';
import { MINUTE_MS } from '#framework/core/durations';
import { TimerMgr } from '#framework/time/TimerMgr';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { IntegralModule } from '#model/wallet/IntegralModule';
import { KingBattleModuleIdx } from '#net/protocol/KingBattleModuleIdx';
import { SeekWayModuleIdx } from '#net/protocol/SeekWayModuleIdx';
import kingBattle from '#sandbox/features/kingBattle';
import seekWay from '#sandbox/features/seekWay';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { standingsOf } from '#sandbox/ranking/boards';
import { SEEK_POINTS } from '#sandbox/tables/seekWay/season';
import { finishBattle } from '#test/driver/finishBattle';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { VList } from '#ui/list/VList';
import { KingBattleModule } from './kingBattle/KingBattleModule';
import { KingBattlePhase } from './kingBattle/KingBattlePhase';
import { openRankings } from './rankings/openRankings';
import type { SeekRecord } from './records';
import { SeekWayModule } from './SeekWayModule';
import { SeekwayTipView } from './view/SeekwayTipView';

const season = () => SeekWayModule.ins;
const king = () => KingBattleModule.ins;

test('a challenge costs one attempt, however often it is tapped', async () => {
  await openAsVeteran('SEEK_WAY');
  const { attacksLeft, records, opponents } = season();
  game.tap('SeekwayOpponentItem/attackBtn');
  game.tap('SeekwayOpponentItem/attackBtn');
  await finishBattle();
  expect([season().attacksLeft, season().records.length]).toEqual([attacksLeft - 1, records.length + 1]);
  expect(season().opponents).not.toEqual(opponents);
  const { defendChangeScore: _, ...record } = season().records[0] as SeekRecord;
  const { attackScore = 0, attackChangeScore = 0 } = record;
  expect(season().score).toBe(attackScore + attackChangeScore);
  // Another player challenges in turn, which changes nothing.
  season().onAttacked(record);
  expect(season().score).toBe(attackScore + attackChangeScore);
});

test('without attempts one is bought and fought at once; others to fight are free at first, then bought', async () => {
  await openAsVeteran('SEEK_WAY', 'seekWayTired');
  await tapAndWait('SeekwayOpponentItem/attackBtn', 'ConfirmWin/sureBtn');
  await finishBattle();
  for (const times of [1, 2, 3, 4, 5]) {
    await game.tapWhenSeen('SeekwayAttackView/refreshBtn');
    await game.until(() => season().info?.dailyRefreshTimes === times, 'the others');
    // Of two quick taps the second does nothing.
    game.tap('SeekwayAttackView/refreshBtn');
    await game.pass(400);
  }
  const { dailyBuyAttackTimes, dailyRefreshTimes, dailyBuyRefreshTimes } = season().info ?? {};
  expect([season().attacksLeft, dailyBuyAttackTimes, dailyRefreshTimes, dailyBuyRefreshTimes]).toEqual([0, 1, 5, 2]);
});

test('a purchase that is agreed to after the reset becomes a free fight, or asks for the new price', async () => {
  await openAsVeteran('SEEK_WAY', 'seekWayTired');
  const attempts = () => [season().attacksLeft, season().info?.dailyBuyAttackTimes ?? 0];
  const gold = () => CurrencyMgr.ins.deduceNumByCode(1);
  const before = gold();
  await tapAndWait('SeekwayOpponentItem/attackBtn');
  await game.skip(DAY_MS);
  const { attacksLeft } = season();
  await tapAndWait('ConfirmWin/sureBtn');
  await finishBattle();
  expect([attempts(), gold()]).toEqual([[attacksLeft - 1, 0], before]);

  for (let bought = 0; bought < 2; bought++) await tapAndWait('attemptsLine/addBtn', 'ConfirmWin/sureBtn');
  await tapAndWait('attemptsLine/addBtn');
  await game.skip(DAY_MS);
  await tapAndWait('ConfirmWin/sureBtn');
  expect([game.sees('ConfirmWin'), attempts()]).toEqual([true, [attacksLeft, 0]]);
  await tapAndWait('ConfirmWin/sureBtn');
  expect(attempts()).toEqual([attacksLeft + 1, 1]);
});

test('a season goes through its stages before the eyes of the player', async () => {
  await openAsVeteran('SEEK_WAY', 'seekWayPreview');
  expect(game.sees('SeekwayPreviewView')).toBe(true);
  await tapAndWait('stageView/areaBtn');
  // The veteran's realm stands with the group that they are in.
  expect(game.text('groupBox/SeekwayAreaLine#1/textTF')).toContain('超凡入圣');
  const marked = () =>
    [1, 2].map((place) => game.node(`stageBox/SeekwayAreaLine#${place}/nameTF`).getComponent(Label)?.fontColor);
  const [now, next] = marked();
  await game.skip(3 * MINUTE_MS);
  await game.until(() => marked().join() === [next, now].join(), 'the next stage in the schedule');
  game.tap('SeekwayAreaWin/closeBtn');
  await game.untilSeen('SeekwayAttackView/SeekwayOpponentItem');
  await game.skip(21 * DAY_MS);
  await game.untilSeen('SeekwayRankView/我的排名');
  // Nobody has bet yet.
  const bets = [RankType.KING_BATTLE_HOT, RankType.KING_BATTLE_BET].map((type) => standingsOf(game.player, type, 1));
  expect(bets.map(({ entries }) => entries)).toEqual([[], []]);
  // The client's clock may be ahead of the server, who calls to the king battle.
  TimerMgr.initTime(season().endTime);
  await game.pass(1500);
  await game.skip(2 * DAY_MS);
  await game.untilSeen('SeekwaySemiFinalView');
  await game.skip(3 * 60 * MINUTE_MS);
  await game.untilSeen('SeekwayWorshipView/朝拜');
  await game.untilSeen('当前阶段：庆典（已入围）');
  await game.skip(3 * DAY_MS);
  await game.untilGone('SeekwayMainScene');
  // The next one is announced.
  await game.skip(2 * DAY_MS);
  await game.until(() => RewardShowModule.HasShowData(SeekwayTipView), 'the tip');
  expect(season().season).toBe(2);
});

test('a player can bet on one side only, and is paid what the odds say when the round is over', async () => {
  await openAsVeteran('SEEK_WAY', 'kingBattleMiddle');
  await game.pass(1500);
  expect(game.sees('SeekwaySemiFinalView/betRed')).toBe(true);
  await tapAndWait('SeekwaySemiFinalView/betBtn', 'SeekwayBetRecordWin/drawBtn');
  expect(king().betCoinCount).toBe(100);
  await tapAndWait('BetCard#1/attackerSide/betBtn', 'KingBattleBetWin/minusTenBtn', 'KingBattleBetWin/goBtn');
  expect(king().betCoinCount).toBe(10);
  expect(game.sees('BetCard#1/defenderSide/betBtn')).toBe(false);
  await tapAndWait('BetCard#1/attackerSide/betBtn', 'KingBattleBetWin/goBtn');
  expect(king().book.bets.map(({ betAmount }) => betAmount)).toEqual([100]);
  const phase = king().currentPhase as KingBattlePhase;
  const backed = () =>
    king()
      .book.matchesOf(phase, 1)
      .find((match) => king().book.betOn(match));
  const owned = IntegralModule.ins.getAmount(SEEK_POINTS);
  await game.skip(6 * MINUTE_MS);
  await game.untilSeen('RewardListScene');
  expect(king().betCoinCount).toBe(0);
  await game.until(() => !!backed()?.end, 'the result');
  const { attackerWin = false, aBetAmount = 0 } = backed() ?? {};
  const paid = attackerWin ? 100 * Math.floor(king().getBetRate(aBetAmount)) : 20;
  expect(IntegralModule.ins.getAmount(SEEK_POINTS) - owned).toBe(paid);
  const ranked = () => standingsOf(game.player, RankType.KING_BATTLE_BET, 1).own?.value;
  expect(ranked()).toBe(paid);
  await game.skip(7 * DAY_MS);
  expect([season().season, ranked()]).toEqual([3, undefined]);
});

test('coins that are drawn while the players gather are gone with the next phase, which has new ones', async () => {
  await openAsVeteran('SEEK_WAY', 'kingBattleBets');
  await game.skip(4.3 * MINUTE_MS);
  await game.pass(1500);
  await tapAndWait('SeekwaySemiFinalView/betBtn');
  for (const phase of ['SEA_ELECTION', 'SEA_ELECTION_5', 'KING_BATTLE_256']) {
    expect([king().currentPhase?.name, king().canDrawCoins]).toEqual([phase, true]);
    await tapAndWait('SeekwayBetRecordWin/drawBtn');
    expect([king().betCoinCount, king().canDrawCoins]).toEqual([100, false]);
    await game.skip(MINUTE_MS);
    await game.pass(1500);
  }
});

test('coins whose reply comes with the next phase don’t stand in the way of its own', async () => {
  await openAsVeteran('SEEK_WAY', 'kingBattleBets');
  await game.skip(4.3 * MINUTE_MS);
  await game.pass(1500);
  await tapAndWait('SeekwaySemiFinalView/betBtn');
  const { currentPhase, timetable } = king();
  if (currentPhase) await game.skip(timetable.endOf(currentPhase) - TimerMgr.time - 2000);
  const { MODULE: module, DRAW_BET_COIN: command } = KingBattleModuleIdx;
  game.player.world.cuts.push({ module, command, at: 'late' });
  await tapAndWait('SeekwayBetRecordWin/drawBtn');
  await game.pass(16_000);
  expect([king().currentPhase === currentPhase, king().betCoinCount, king().canDrawCoins]).toEqual([false, 0, true]);
});

test('coins that are asked for at the end of a phase and given in the next one are those of the next', async () => {
  await openAsVeteran('SEEK_WAY', 'kingBattleBets');
  await game.skip(4.3 * MINUTE_MS);
  await game.pass(1500);
  await tapAndWait('SeekwaySemiFinalView/betBtn');
  const { currentPhase, timetable } = king();
  const endTime = currentPhase ? timetable.endOf(currentPhase) : 0;
  await game.skip(endTime - TimerMgr.time - 100);
  // The server is a moment ahead.
  while (game.player.world.now() < endTime) game.frames(1);
  game.tap('SeekwayBetRecordWin/drawBtn');
  await game.until(() => !king().canDrawCoins, 'the coins');
  expect([king().currentPhase === currentPhase, king().betCoinCount]).toEqual([false, 100]);
});

test('when the semi-final begins, the open bets lead to it, and a bet on the last round is no longer offered', async () => {
  await openAsVeteran('SEEK_WAY', 'kingBattleMiddle');
  const comes = async (phase: KingBattlePhase) => {
    while (king().currentPhase?.isBefore(phase)) {
      await game.skip(MINUTE_MS);
      await game.pass(1500);
    }
  };
  await comes(KingBattlePhase.KING_BATTLE_3);
  await tapAndWait('SeekwaySemiFinalView/betBtn', 'SeekwayBetRecordWin/drawBtn', 'BetCard#1/attackerSide/betBtn');
  game.player.world.cutLines();
  await game.pass(10_000);
  expect(game.sees('KingBattleBetWin'), 'after a reconnection').toBe(true);
  await comes(KingBattlePhase.KING_BATTLE_4);
  expect(game.sees('KingBattleBetWin')).toBe(false);
  const list = game.node('SeekwayBetRecordWin/matchList').getComponent(VList) as VList;
  const shown = list.array.flatMap(({ phase, match }, index) => (list.getCell(index) && match ? phase.name : []));
  expect(shown).toEqual(['KING_BATTLE_4', 'KING_BATTLE_4', 'KING_BATTLE_3']);
});

test('the bracket keeps its players while a result is on its way', async () => {
  await openAsVeteran('SEEK_WAY', 'kingBattleMiddle');
  await game.untilSeen('BracketSlot/head');
  king().onResults();
  game.frames(1);
  expect(game.sees('BracketSlot/head')).toBe(true);
});

test('no guess coins are left when the last fight is over', async () => {
  await openAsVeteran('SEEK_WAY', 'kingBattleFinal');
  await tapAndWait('SeekwaySemiFinalView/betBtn', 'SeekwayBetRecordWin/drawBtn');
  expect(game.text('SeekwayBetRecordWin/coinTF')).toBe('竞猜币 100');
  await game.skip(10 * MINUTE_MS);
  expect(game.text('SeekwayBetRecordWin/coinTF')).toBe('竞猜币 0');
});

test('a player who reads the ranking when the final is over sees the champion come', async () => {
  await openAsVeteran('SEEK_WAY', 'kingBattleFinal');
  openRankings(1);
  await game.untilSeen('SeekwayFinalRankSection');
  expect(game.sees('SeekwayFinalRankView/championNameTF')).toBe(false);
  await game.skip(10 * MINUTE_MS);
  await game.untilSeen('SeekwayFinalRankView/championNameTF');

  // Further down, also when the next page is lost with the line.
  const panel = game.node('SeekwayFinalRankView/panel').getComponent(ScrollView) as ScrollView;
  const { y: most } = panel.getMaxScrollOffset();
  vi.spyOn(RankingNetCmd.ins, 'getRankList').mockImplementationOnce(() => {});
  panel.scrollToBottom();
  await game.pass(500);
  const { y } = panel.getScrollOffset();
  game.player.line?.cut();
  await game.until(() => panel.getMaxScrollOffset().y > most, 'the next page');
  expect([y > 0, panel.getScrollOffset().y]).toEqual([true, y]);
});

test('in the celebration the champion is worshipped up to the limit, and the own place is paid once', async () => {
  await openAsVeteran('SEEK_WAY', 'kingBattleEnd');
  await game.untilSeen('SeekwayWorshipView/朝拜');
  for (const left of [2, 1, 0]) {
    await tapAndWait('SeekwayWorshipView/worshipBtn');
    await game.closeRewards();
    expect(king().worshipsLeft).toBe(left);
  }
  await tapAndWait('menuView/rewardBtn', 'SeekwayRewardWin/巅峰', 'SeekwayKingRewardView/claimBtn');
  await game.closeRewards();
  expect([king().rank, king().checkCanDrawReward()]).toEqual([1, false]);
  // The next season remembers the champion.
  await tapAndWait('SeekwayRewardWin/closeBtn');
  await game.skip(5 * DAY_MS);
  await tapAndWait('SeekwayTipView/goBtn', 'menuView/backBtn');
  await game.untilSeen(`SeekwayPreviousSeasonWin/${game.player.name}`);
  // Another player has the same name.
  expect(game.text('SeekwayPreviousSeasonWin/levelTF')).toBe('130级');
});

test('a player who has no part in the season sees its champion, too', async () => {
  const empty = (answers: unknown, command: number) =>
    vi.spyOn(answers as Record<number, () => null>, command).mockReturnValue(null);
  empty(seekWay.answers, SeekWayModuleIdx.GET_MODULE_INFO);
  empty(kingBattle.answers, KingBattleModuleIdx.GET_PLAYER_INFO);
  await openAsVeteran('SEEK_WAY', 'kingBattleEnd');
  await game.untilSeen('SeekwayWorshipView/朝拜');
});
