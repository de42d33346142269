import { expect, test, vi } from 'vitest';
import { BattleResult } from '#battle/sim/data/BattleResult';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import { MainUIMgr } from '#framework/MainUIMgr';
import { StringUtil } from '#framework/StringUtil';
import { GuideMgr } from '#main/guides/GuideMgr';
import { TaskTrunkModule } from '#main/tasks/trunk/TaskTrunkModule';
import { PlayerModule } from '#model/player/PlayerModule';
import slaughterhouse from '#sandbox/features/slaughterhouse';
import { skipTrunkTo } from '#sandbox/features/task';
import { DAY_MS, MINUTE_MS } from '#sandbox/game/WorldClock';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { finishBattle } from '#test/driver/finishBattle';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { VList } from '#ui/list/VList';
import { AbattoirModule } from './AbattoirModule';
import { AbattoirGuide } from './guides';

const model = () => AbattoirModule.ins;
const ranked = () => RankingModule.ins.getAskerInfo(RankType.ABATTOIR)?.rank;
const below = () => model().opponentInfos.filter(({ rank }) => rank > model().curRank);

test('a won challenge takes the place of the beaten, who comes back for it in vain while weaker', async () => {
  await openAsVeteran('ABATTOIR');
  await game.pass(1000);
  const { curRank, attemptsLeft } = model();
  const target = Number(game.text('AbaittoirPlayerItem#1/rankTF'));
  game.tap('AbaittoirPlayerItem#1/attackBtn');
  game.tap('AbaittoirPlayerItem#1/attackBtn');
  await finishBattle();
  expect(target).toBeLessThan(curRank);
  expect([model().curRank, ranked(), model().attemptsLeft]).toEqual([target, target, attemptsLeft - 1]);

  await game.skip(4 * MINUTE_MS);
  const power = StringUtil.num2Wan(PlayerModule.ins.fight);
  vi.spyOn(game.player, 'fight', 'get').mockReturnValue(1);
  await tapAndWait('AbattoirScene/logBtn');
  expect(game.text('AbattoirLogWin/FightRecordItem#1/headingTF')).toBe('防守');
  expect(game.text('FightRecordItem#2/attackerSide/fightTF'), 'as strong as they were').toBe(`战力 ${power}`);
  expect(model().curRank).toBe(target);
});

test('the ladder shows the player each time it opens, and follows the places', async () => {
  await openAsVeteran('ABATTOIR');
  await game.pass(1000);
  game.node('AbattoirScene/ladderList').getComponent(VList)?.scrollTo(0);
  game.tap('AbattoirScene/closeBtn');
  await game.untilGone('AbattoirScene');
  await game.open('ABATTOIR');
  await game.pass(1000);
  expect(game.sees('AbaittoirPlayerItem/ownImg')).toBe(true);
  slaughterhouse.stages?.slaughterTop?.(game.player.stateOf(slaughterhouse), game.player);
  await game.untilSeen('AbattoirScene/当前排名：4');
  expect(model().opponentInfos.some(({ rank }) => rank === 3)).toBe(true);
});

test('the log of a veteran has the stronger one win', async () => {
  await openAsVeteran('ABATTOIR');
  await tapAndWait('AbattoirScene/logBtn', 'AbattoirLogWin/FightRecordItem#1/replayBtn');
  const strengths = model().records.map(({ attack, defend, result }) => {
    const sides = [attack, defend].map((side) => side?.score ?? 0);
    return Math.max(...sides) === sides[result === BattleResult.ATTACK.name ? 0 : 1];
  });
  expect([strengths.length > 0, strengths]).toEqual([true, strengths.map(() => true)]);
});

test('a player below is swept as often as there are attempts; then more can be bought', async () => {
  await openAsVeteran('ABATTOIR');
  await game.pass(1000);
  expect(below()).toHaveLength(1);
  await tapAndWait('AbaittoirPlayerItem/速战5次', 'RewardListScene/hintTF');
  expect(model().attemptsLeft).toBe(3);
  await tapAndWait('AbaittoirPlayerItem/速战3次', 'RewardListScene/hintTF');
  expect(model().attemptsLeft).toBe(0);
  await tapAndWait('AbaittoirPlayerItem/sweepBtn');
  expect(game.sees('CommonBuyWin')).toBe(true);
});

test('a challenge to a player who has left their place costs nothing and shows who stands there', async () => {
  await openAsVeteran('ABATTOIR');
  await game.pass(1000);
  const { attemptsLeft, refreshCount, opponentInfos } = model();
  model().getOpponentInfo(opponentInfos.map((each) => ({ ...each, rank: each.rank - 0.5 })));
  await game.pass(100);
  await tapAndWait('AbaittoirPlayerItem#1/attackBtn');
  expect([model().attemptsLeft, model().refreshCount]).toEqual([attemptsLeft, refreshCount]);
  expect(model().opponentInfos).toEqual(opponentInfos);
});

test('a player whom the server has made up has no role, but a name and a figure', async () => {
  await openAsVeteran('ABATTOIR');
  await game.pass(1000);
  model().getOpponentInfo([{ rank: 5, id: -1 }]);
  await game.pass(100);
  expect(game.text('AbaittoirPlayerItem/nameTF')).toBe(RankingModule.ROBOT_NAME);
  expect(game.sees('AbaittoirPlayerItem/uiRole')).toBe(true);
});

test.each(['skip', 'sleep'] as const)(
  'a season that ends (%s) pays and is followed by the next, which begins without a place',
  async (wait) => {
    await openAsVeteran('ABATTOIR');
    await game.pass(1000);
    const ladder = game.node('AbattoirScene/ladderList').getComponent(VList);
    expect(ladder?.scrollOffset.y).toBeGreaterThan(0);
    const endTime = model().getEndTime();
    // A line doesn't outlast a long sleep.
    if (wait === 'sleep') game.player.world.cutLines();
    await game[wait](endTime - game.player.world.now() + 1000);
    await game.until(() => model().getEndTime() === endTime + 7 * DAY_MS, 'the next season');
    expect([model().curRank, model().historyRank, model().stages.due]).toEqual([0, 0, []]);
    await game.untilAnswered();
    expect(ladder?.scrollOffset.y).toBe(0);
  },
);

test('a victory that is looked at until the next season brings no opponents of the last one', async () => {
  await openAsVeteran('ABATTOIR');
  await game.skip(model().getEndTime() - game.player.world.now() - MINUTE_MS);
  await game.pass(1000);
  game.tap('AbaittoirPlayerItem#1/attackBtn');
  await game.untilSeen('FigureResultWin');
  await game.skip(2 * MINUTE_MS);
  await game.pass(1000);
  const { opponentInfos } = model();
  await finishBattle();
  expect(model().opponentInfos).toEqual(opponentInfos);

  // Nobody comes back for a place that the player has no more.
  await game.skip(5 * MINUTE_MS);
  await tapAndWait('AbattoirScene/logBtn');
  expect(game.text('AbattoirLogWin/FightRecordItem#1/headingTF')).toBe('进攻');
});

test('the guide leads through the hub into the scene', async () => {
  await game.login({ stages: ['veteran'] });
  await followGuide('AbattoirGuide', 'gameplayBtn', 'GameplayListScene/itemThree', 'ArenaListItem#4');
  expect(game.sees('AbattoirScene')).toBe(true);
});

test('the task to enter is ended by that alone, and not by what the player raises meanwhile', async () => {
  await game.login({ stages: ['veteran'] });
  const id = TaskTrunkConfigLO.getAll().find(({ name }) => name === '进入修罗场')?.id ?? 0;
  const isRunning = () => TaskTrunkModule.ins.getTaskById(id) !== null;
  skipTrunkTo(game.player, id);
  await game.until(() => isRunning() && GuideMgr.ins.currGuide instanceof AbattoirGuide, 'the task and its guide');
  await game.open('VEIN');
  await tapAndWait('chongAcupointsBtn');
  expect(isRunning()).toBe(true);
  MainUIMgr.ins.openFun('ABATTOIR');
  await game.until(() => !isRunning(), 'the task to be done');
});

test('others are found for a price, once for two quick taps, and each time counts for the day', async () => {
  await openAsVeteran('ABATTOIR');
  await game.pass(1000);
  expect(game.text('AbattoirScene/limitTF')).toBe('今日 2/10');
  game.tap('AbattoirScene/refreshBtn');
  await game.until(() => game.text('AbattoirScene/limitTF') === '今日 3/10', 'the others');
  game.tap('AbattoirScene/refreshBtn');
  await game.pass(1000);
  expect(game.text('AbattoirScene/limitTF')).toBe('今日 3/10');
});

test('near the top nobody else can be found, and nothing is paid for that', async () => {
  await openAsVeteran('ABATTOIR', 'slaughterTop');
  await game.pass(1000);
  const { toasts } = recordTips();
  game.tap('AbattoirScene/refreshBtn');
  await game.until(() => toasts.length > 0, 'the refusal');
  expect([toasts[0], game.text('AbattoirScene/limitTF')]).toEqual([
    expect.stringContaining('附近没有别的对手'),
    '今日 2/10',
  ]);
});

test('the player grows stronger on the open ladder', async () => {
  await openAsVeteran('ABATTOIR');
  await game.pass(1000);
  PlayerModule.ins.updateFight(12_345);
  await game.untilSeen('AbaittoirPlayerItem/战力 12345');
});
