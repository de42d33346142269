import { expect, test } from 'vitest';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { BattleModuleIdx } from '#net/protocol/BattleModuleIdx';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { ARENA_TRY } from '#sandbox/tables/arena/arena';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { CrossArenaModule } from './CrossArenaModule';

const model = () => CrossArenaModule.ins;
const tries = () => VitalityModule.ins.GetValue(ARENA_TRY);
const rankedScore = () => RankingModule.ins.getAskerInfo(RankType.CROSS_ARENA)?.value;

async function finishBattle(): Promise<void> {
  await game.untilSeen('FigureResultWin/点击任意处继续');
  await tapAndWait('FigureResultWin/点击任意处继续');
  await game.until(() => !BattleRoomMgr.ins.isFighting, 'the end of the battle');
  await game.pass(600);
}

test('a won attack costs one try, however often it is tapped, and the ranking knows of it', async () => {
  await openAsVeteran('ARENA');
  const before = { score: model().score, tries: tries(), mirrors: model().mirrors };
  await tapAndWait('ArenaScene/attackBtn');
  game.tap('ArenaMirrorItem/attackBtn');
  game.tap('ArenaMirrorItem/attackBtn');
  await finishBattle();
  expect([model().score, tries()]).toEqual([before.score + 30, before.tries - 1]);
  expect(model().mirrors).not.toEqual(before.mirrors);
  expect(rankedScore()).toBe(model().score);

  // The tenth attack of the season.
  expect(model().achievements.dueIds).toEqual([5, 10]);
  await tapAndWait('ArenaOpponentWin/achieveBar/prizeCell#2');
  expect(model().achievements.dueIds).toEqual([5]);
});

test('who was beaten sees by whom, and takes revenge once', async () => {
  await openAsVeteran('ARENA');
  await tapAndWait('ArenaScene/attackBtn');
  expect(game.sees('ArenaOpponentWin/logRedImg')).toBe(true);
  await tapAndWait('ArenaOpponentWin/reportBtn');
  expect(model().hasNews).toBe(false);
  game.tap('ArenaRecordWin/复仇');
  await finishBattle();
  expect(game.sees('ArenaRecordWin/复仇')).toBe(false);

  // The next record of the season doesn't know of it.
  model().onZeroHour();
  await game.pass(1000);
  expect(game.sees('ArenaRecordWin/复仇')).toBe(false);

  // The beaten one comes back before long.
  const { score } = model();
  await game.skip(3 * 60_000);
  await game.untilSeen('ArenaRecordWin/复仇');
  expect([model().hasNews, model().score]).toEqual([true, score - 30]);
});

test('a battle whose verdict got lost is looked up', async () => {
  await openAsVeteran('ARENA');
  await tapAndWait('ArenaScene/attackBtn');
  const { score } = model();
  model().score = 0;
  const { MODULE: module, UPLOAD_BATTLE_RESULT: command } = BattleModuleIdx;
  game.player.world.cuts.push({ module, command, at: 'silence' });
  game.tap('ArenaMirrorItem/attackBtn');
  await finishBattle();
  expect(model().score).toBe(score);
});

test('a season that ends is followed by the next', async () => {
  await openAsVeteran('ARENA');
  const { season } = model();
  await game.skip(7 * DAY_MS);
  await game.until(() => model().season === season + 1, 'the next season');
  expect(model().attackTimes).toBe(0);
});
