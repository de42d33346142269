import { expect, test } from 'vitest';
import { HOUR_MS, MINUTE_MS } from '#framework/core/durations';
import { RedPointId } from '#framework/redPoints/RedPointId';
import groupFighting from '#sandbox/features/groupFighting';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { contestOf } from '#sandbox/tournament/PlatformContest';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { FightingPlatformModule } from './FightingPlatformModule';
import { FightingPlatformPhase as Phase } from './FightingPlatformPhase';

const model = () => FightingPlatformModule.ins;

test('a player who takes part sees the season go its way', async () => {
  await openAsVeteran('FIGHTING_PLATFORM', 'platformCutOff');
  await tapAndWait('我的比赛', 'RaceStateView/前往论剑', 'GroupFightingScene/closeBtn');
  await game.skip(2 * MINUTE_MS);
  await game.untilSeen('OwnRaceView/otherSide/对手尚未揭晓');
  contestOf(game.player).wins = 5;
  await game.skip(20 * HOUR_MS);
  await game.untilGone('OwnRaceView/对手尚未揭晓');
  await game.skip(3 * MINUTE_MS);
  await game.untilSeen('OwnRaceView/阵容已锁定');
  await game.skip(MINUTE_MS);
  await game.untilSeen('OwnRaceView/观战');
  await game.skip(3 * MINUTE_MS);
  await game.untilSeen('OwnRaceView/下一阶段：三十二强赛');
  expect([model().isOut, model().ownMatch?.roundResult?.length]).toEqual([false, 3]);
  await game.skip(2 * HOUR_MS);
  await game.untilSeen('RaceStateView/亚军');
  await game.skip(DAY_MS);
  await game.untilGone('FightingPlatformScene');
  // The next season begins.
  await game.skip(2 * DAY_MS);
  await game.until(() => model().isOpen && !model().isAdmitted, 'the next season');
  expect([model().phase?.name, model().topRank]).toEqual(['PREPARE', 2]);
  // That one goes worse, and leaves the best place as it is.
  const contest = contestOf(game.player);
  await game.skip(contest.dateOf(Phase.FIRST_GUESS) - game.player.world.now());
  contest.wins = 1;
  await game.skip(contest.end - game.player.world.now() + MINUTE_MS);
  await game.until(() => model().rank > 16, 'the season after that');
  expect(model().topRank).toBe(2);
});

test('the place in group fighting that admits the player is the present one', async () => {
  await openAsVeteran('FIGHTING_PLATFORM');
  await tapAndWait('我的比赛');
  const { groupFightingRank } = model();
  groupFighting.stages?.fightingFallen?.(game.player.stateOf(groupFighting), game.player);
  await game.until(() => model().groupFightingRank > groupFightingRank, 'the new place');
});

test('a player beaten in the semi-final fights for the third place', async () => {
  await openAsVeteran('FIGHTING_PLATFORM', 'platformFinalGuess');
  const contest = contestOf(game.player);
  const untilResult = (round: Phase) => game.skip(contest.resultTime(round) - game.player.world.now() + 1000);
  contest.wins = 4;
  await untilResult(Phase.BATTLE_2);
  await tapAndWait('排行');
  await game.untilSeen('topTwo/亚军');
  expect([game.sees('topThree/亚军'), game.sees('topOne/虚位以待')]).toEqual([true, true]);
  await tapAndWait('RankingWin/closeBtn');
  await tapAndWait('我的比赛');
  await game.untilSeen('OwnRaceView/胜者即为季军，可得');
  expect(game.sees('OwnRaceView/下一阶段：季军赛')).toBe(true);
  await untilResult(Phase.BATTLE_1);
  await game.untilSeen('OwnRaceView/止步殿军，可得');
  await tapAndWait('OwnRaceView/reportBtn');
  await game.untilSeen('FightRecordItem');
  expect(game.text('FightRecordItem#1/headingTF')).toContain('季军赛');
  // Where no such match is known, the semi-final was the last one.
  model().races.forget();
  expect(model().isOut).toBe(true);
});

test('a beaten player stays out', async () => {
  await openAsVeteran('FIGHTING_PLATFORM', 'platformLoser');
  await tapAndWait('我的比赛');
  await game.skip(5 * MINUTE_MS);
  await game.untilSeen('OwnRaceView/止步于此，来届再战');
  expect([game.text('OwnRaceView/stakeTF'), model().rank]).toEqual(['止步三十二强，可得', 32]);
  await game.skip(6 * MINUTE_MS);
  await game.pass(500);
  expect([model().isOut, game.sees('OwnRaceView/止步于此，来届再战')]).toEqual([true, true]);
});

test('the champion has no lineup left to change', async () => {
  await openAsVeteran('FIGHTING_PLATFORM', 'platformFinal');
  contestOf(game.player).wins = 6;
  await tapAndWait('我的比赛');
  await game.skip(5 * MINUTE_MS);
  await game.untilSeen('OwnRaceView/战罢封刀，来届再会');
  expect([game.text('OwnRaceView/stakeTF'), game.sees('OwnRaceView/调整阵容')]).toEqual(['已是冠军，可得', false]);
});

test('a guess brings its coins, is made once, and is paid when it is decided', async () => {
  await openAsVeteran('FIGHTING_PLATFORM', 'platformGuess');
  game.tap('竞猜');
  await game.until(() => model().betCoinCount === 100, 'the coins');
  await game.tapWhenSeen('CandidateItem#1/selectBtn');
  // A moment ago the button still asked for the coins.
  game.tap('GuessView/sureBtn');
  await game.pass(600);
  expect(model().betCoinCount).toBe(100);
  await tapAndWait('GuessView/minusTenBtn', 'CandidateItem#2/selectBtn');
  game.tap('GuessView/sureBtn');
  game.tap('GuessView/sureBtn');
  await game.until(() => !!model().guess?.target, 'the guess');
  await game.pass(100);
  expect([model().betCoinCount, isLit(RedPointId.FIGHTING_PLATFORM_GUESS)]).toEqual([10, false]);
  await tapAndWait('GuessView/recordBtn');
  await game.skip(3 * HOUR_MS);
  await game.untilSeen('GuessRecordWin/FightRecordItem');
  const [record] = model().guessRecords;
  expect(model().betCoinCount).toBe(10 + (record?.win ? 270 : 45));
});

test('one of the best of last season is worshipped a day', async () => {
  await openAsVeteran('FIGHTING_PLATFORM');
  await game.untilSeen('topTwo/worshipBtn');
  const before = model().formerBest.map(({ worshipNum }) => worshipNum);
  await tapAndWait('topTwo/worshipBtn');
  await game.closeRewards();
  await tapAndWait('topOne/worshipBtn');
  expect(model().formerBest.map(({ worshipNum = 0 }, place) => worshipNum - (before[place] ?? 0))).toEqual([0, 1, 0]);
  await game.skip(DAY_MS);
  await game.until(() => model().canWorship, 'a new day');
});
