import { expect, test, vi } from 'vitest';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { ArenaModuleIdx as Arena } from '#net/protocol/ArenaModuleIdx';
import { BattleModuleIdx } from '#net/protocol/BattleModuleIdx';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '#sandbox/game/WorldClock';
import { ARENA_TRY } from '#sandbox/tables/arena/arena';
import { finishBattle } from '#test/driver/finishBattle';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { toughenCast } from '#test/driver/toughenCast';
import { recordTips } from '#test/recordTips';
import { resetGame } from '#test/resetGame';
import { VList } from '#ui/list/VList';
import { NXImage } from '#ui/widgets/NXImage';
import { CrossArenaModule } from './CrossArenaModule';

const model = () => CrossArenaModule.ins;
const tries = () => VitalityModule.ins.GetValue(ARENA_TRY);
const rankedScore = () => RankingModule.ins.getAskerInfo(RankType.CROSS_ARENA)?.value;

test('a won attack costs one try, however often it is tapped, and the ranking knows of it', async () => {
  await openAsVeteran('ARENA');
  const before = { score: model().realScore, tries: tries(), mirrors: model().mirrorPlayerVos };
  await tapAndWait('ArenaScene/attackBtn');
  const copper = CurrencyMgr.ins.deduceNumByCode(0);
  game.tap('ArenaMirrorItem/attackBtn');
  game.tap('ArenaMirrorItem/attackBtn');
  // The battle brings other opponents by itself.
  game.tap('ArenaOpponentWin/refreshBtn');
  await game.until(() => BattleRoomMgr.ins.isFighting, 'the battle');
  await game.pass(100);
  expect(CurrencyMgr.ins.deduceNumByCode(0)).toBe(copper);
  await finishBattle();
  expect([model().realScore, tries()]).toEqual([before.score + 30, before.tries - 1]);
  expect(model().mirrorPlayerVos).not.toEqual(before.mirrors);
  expect(rankedScore()).toBe(model().realScore);

  // The tenth attack of the season.
  expect(model().achievements.dueIds).toEqual([5, 10]);
  await tapAndWait('ArenaOpponentWin/achieveBar/prizeCell#2');
  expect(model().achievements.dueIds).toEqual([5]);
});

test('a player who reads the ranking stays at that place when somebody beats them', async () => {
  await openAsVeteran('ARENA');
  await game.untilSeen('ArenaScene/RankingItem');
  const list = game.node('ArenaScene/rankList').getComponent(VList);
  for (let page = 0; page < 3; page++) {
    list?.scrollToBottom(null);
    await game.pass(500);
  }
  const [place, length] = [list?.scrollOffset.y ?? 0, list?.array.length];
  game.player.push(Arena.MODULE, Arena.PUSH_BE_ATTACK_LOST, { curScore: 1 });
  await game.until(() => model().checkNewlogRed(), 'the defeat');
  for (let waits = 0; waits < 10; waits++) {
    await game.pass(50);
    expect([list?.scrollOffset.y, list?.array.length]).toEqual([place, length]);
  }
});

test('a lost attack ends as a defeat, with what it pays all the same', async () => {
  await openAsVeteran('ARENA');
  await tapAndWait('ArenaScene/attackBtn');
  const { realScore } = model();
  toughenCast();
  game.tap('ArenaMirrorItem#1/attackBtn');
  await game.untilSeen('FigureResultWin/failView/rewardView');
  await game.untilSeen('failView/修习功法');
  await finishBattle();
  expect(model().realScore).toBe(realScore - 30);
});

test('the hand comes back to the first opponent, who was scrolled away', async () => {
  await openAsVeteran('ARENA');
  await tapAndWait('ArenaScene/attackBtn');
  game.node('playerList').getComponent(VList)?.scrollBy(0, 200);
  await followGuide('ArenaBattleGuide', 'ArenaMirrorItem#1/attackBtn');
  await game.until(() => BattleRoomMgr.ins.isFighting, 'the battle');
});

test('two quick taps pay for other opponents once', async () => {
  await openAsVeteran('ARENA');
  await tapAndWait('ArenaScene/attackBtn');
  const copper = () => CurrencyMgr.ins.deduceNumByCode(0);
  const before = copper();
  game.tap('ArenaOpponentWin/refreshBtn');
  await game.until(() => copper() < before, 'the others');
  const left = copper();
  game.tap('ArenaOpponentWin/refreshBtn');
  await game.pass(1000);
  expect(copper()).toBe(left);
});

test('a beaten player sees by whom, and takes revenge once', async () => {
  await openAsVeteran('ARENA');
  await tapAndWait('ArenaScene/attackBtn');
  expect(game.sees('ArenaOpponentWin/logRedPointImg')).toBe(true);
  await tapAndWait('ArenaOpponentWin/reportBtn');
  expect(model().checkNewlogRed()).toBe(false);
  const beaten = game.node('ArenaRecordWin/FightRecordItem#3/defenderSide/resultImg').getComponent(NXImage);
  expect(beaten?.skin).toBe('badge_负');
  game.tap('ArenaRecordWin/复仇');
  await finishBattle();
  expect(game.sees('ArenaRecordWin/复仇')).toBe(false);

  // The season's next record doesn't know of the revenge.
  model().onZeroHour();
  await game.pass(1000);
  expect(game.sees('ArenaRecordWin/复仇')).toBe(false);

  // The beaten opponent attacks again before long.
  const { realScore } = model();
  await game.skip(3 * 60_000);
  await game.untilSeen('ArenaRecordWin/复仇');
  expect([model().checkNewlogRed(), model().realScore]).toEqual([true, realScore - 10]);

  // Nor do the records after a new login.
  resetGame();
  await game.enter();
  await game.until(() => model().defendRecord.length === 3, 'the records');
  expect(model().defendRecord.filter((record) => model().canAvenge(record))).toHaveLength(1);
});

test.each([
  ['until its loser has come for revenge', 5 * MINUTE_MS],
  ['over midnight', 14 * HOUR_MS],
])('a battle whose result is looked at %s counts once', async (_, durationMs) => {
  await openAsVeteran('ARENA');
  await tapAndWait('ArenaScene/attackBtn');
  const { attackTimes } = model();
  game.tap('ArenaMirrorItem/attackBtn');
  await game.untilSeen('FigureResultWin');
  await game.skip(durationMs);
  await game.pass(1000);
  await finishBattle();
  expect(model().attackTimes).toBe(attackTimes + 1);
});

test('a battle whose verdict got lost is looked up', async () => {
  await openAsVeteran('ARENA');
  await tapAndWait('ArenaScene/attackBtn');
  const { realScore } = model();
  model().realScore = 0;
  const { MODULE: module, UPLOAD_BATTLE_RESULT: command } = BattleModuleIdx;
  game.player.world.cuts.push({ module, command, at: 'silence' });
  game.tap('ArenaMirrorItem/attackBtn');
  await finishBattle();
  expect(model().realScore).toBe(realScore);
});

test('a battle that comes back without any verdict says so, and is looked up too', async () => {
  await openAsVeteran('ARENA');
  await tapAndWait('ArenaScene/attackBtn');
  const { realScore } = model();
  const enter = vi.spyOn(BattleRoomMgr.ins, 'enter').mockReturnValue(null);
  await tapAndWait('ArenaMirrorItem/attackBtn');
  const tips = recordTips();
  model().realScore = 0;
  enter.mock.lastCall?.[1]?.(true, null);
  await game.pass(1000);
  expect([tips.toasts, model().realScore]).toEqual([['战报初始化失败'], realScore]);
});

test('a season that ends is followed by the next, and its last battles can still be read', async () => {
  await openAsVeteran('ARENA');
  const { season } = model();
  await game.skip(5 * DAY_MS);
  await game.until(() => model().season === season + 1, 'the next season');
  expect([model().attackTimes, model().defendRecord.length]).toEqual([0, 2]);
  // It begins in the middle of the field, not among beginners.
  expect(model().mirrorPlayerVos.some(({ fight }) => fight > 50_000)).toBe(true);
});
