import { expect, test } from 'vitest';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { RankType } from '#features/ranking/RankType';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { attackInLeague } from '#sandbox/features/groupArena';
import mail from '#sandbox/features/mail';
import { DAY_MS, MINUTE_MS } from '#sandbox/game/WorldClock';
import { standingsOf } from '#sandbox/ranking/boards';
import { finishBattle } from '#test/driver/finishBattle';
import { game } from '#test/driver/GameDriver';
import { gain } from '#test/driver/onServer';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { GroupArenaModule } from './GroupArenaModule';
import { GroupArenaNetCmd } from './GroupArenaNetCmd';

const model = () => GroupArenaModule.ins;
const isLit = (id: RedPointId) => RedPointMgr.ins.getRedPointVod(id).checkLight();
const scene = (part: string) => `GroupArenaScene/${part}`;

test('two taps pay for one battle; its points are the server’s, and the last card puts out the dot', async () => {
  await openAsVeteran('GROUP_ARENA');
  const before = model().integral;
  game.tap(scene('GroupArenaOpponentItem#1/挑战'));
  game.tap(scene('GroupArenaOpponentItem#2/挑战'));
  await game.untilSeen('FigureResultWin');
  const won = model().integral - before;
  await tapAndWait('FigureResultWin');
  await game.until(() => !BattleRoomMgr.ins.isFighting, 'the end of the battle');
  expect([model().challengeTimes, game.text(scene('attemptsLine/leftTF'))]).toEqual([8, '征战次数:1']);
  game.player.line?.cut();
  await game.pass(1500);
  expect(model().integral - before).toBe(won);

  expect(isLit(RedPointId.GROUP_ARENA_CHALLENGE_RED)).toBe(true);
  game.tap(scene('GroupArenaOpponentItem#3/挑战'));
  await game.untilSeen('FigureResultWin');
  expect(isLit(RedPointId.GROUP_ARENA_CHALLENGE_RED)).toBe(false);
});

test('cards that were bought and are left come on top of the next day’s', async () => {
  await openAsVeteran('GROUP_ARENA');
  gain('2_84601_3');
  await game.skip(DAY_MS);
  GroupArenaNetCmd.ins.getInfo();
  await game.until(() => game.text(scene('attemptsLine/leftTF')) === '征战次数:8', 'the new cards');
});

test('two quick taps on the last free change of opponents pay for none', async () => {
  await openAsVeteran('GROUP_ARENA');
  while (model().freeTimes > 1) await tapAndWait(scene('refreshBtn'));
  const gold = CurrencyMgr.ins.deduceNumByCode(1);
  game.tap(scene('refreshBtn'));
  await game.until(() => model().freeTimes === 0, 'the others');
  game.tap(scene('refreshBtn'));
  await game.pass(1000);
  expect(CurrencyMgr.ins.deduceNumByCode(1)).toBe(gold);
  // The price takes the place of the free changes, in the middle of its plate.
  expect(game.node(scene('priceBox/costItem')).worldY).toBeCloseTo(game.node(scene('priceBox')).worldY);
});

test('one box pays all that were reached; the first of the supreme ranking is worshipped once', async () => {
  await openAsVeteran('GROUP_ARENA');
  await tapAndWait(scene('MilestoneMarker#1/prizeCell'), 'RewardListScene/hintTF');
  expect(model().boxes.due).toEqual([]);
  await tapAndWait(scene('seniorBtn'), 'GroupArenaSupremeWin/worshipBtn', 'RewardListScene/hintTF');
  expect([game.text('GroupArenaSupremeWin/worshipBtn'), model().worshipsLeft]).toEqual(['已膜拜', 0]);
});

test('a player who is attacked loses points and finds the battle in the records', async () => {
  await openAsVeteran('GROUP_ARENA');
  const before = model().integral;
  attackInLeague(game.player);
  await game.until(() => isLit(RedPointId.GROUP_ARENA_LOG_RED), 'the dot');
  expect(model().integral).toBe(before - 10);
  await tapAndWait(scene('logBtn'));
  expect(game.text('FightRecordItem#1/defenderSide/noteTF')).toBe('积分:-10');
  expect(isLit(RedPointId.GROUP_ARENA_LOG_RED)).toBe(false);
});

test('even a victory over the weakest opponent brings more points than their revenge takes', async () => {
  await openAsVeteran('GROUP_ARENA');
  const before = model().integral;
  const beaten = model().opponents[2]?.mirror.id;
  const ranked = () =>
    standingsOf(game.player, RankType.GROUP_ARENA, 3).entries.find(({ playerVo }) => playerVo?.id === beaten)?.value;
  const points = ranked() ?? 0;
  game.tap(scene('GroupArenaOpponentItem#3/挑战'));
  await finishBattle();
  const won = model().integral - before;
  expect(ranked(), 'what the result has said').toBe(points - 5);
  await game.skip(5 * MINUTE_MS);
  await game.until(() => isLit(RedPointId.GROUP_ARENA_LOG_RED), 'the revenge');
  expect([won, model().integral - before]).toEqual([10, 5]);
});

test('an open scene follows the end of a season and the beginning of the next', async () => {
  await openAsVeteran('GROUP_ARENA', 'leagueLastFights');
  const notice = () => (game.sees(scene('emptyTF')) ? game.text(scene('emptyTF')) : '');
  const seen = [notice()];
  for (const hours of [0, 2, 1, 1, 1]) {
    await game.skip(hours * 60 * MINUTE_MS + 2 * MINUTE_MS);
    await game.pass(1000);
    seen.push(notice());
  }
  expect(seen).toEqual(['', '赛季结算中', '', '正在锁定资格', '资格锁定完成\n正在进行分组', '']);
  expect([model().challengeTimes, model().season?.season, model().opponents.length]).toEqual([0, 2, 3]);
  const titles = game.player.stateOf(mail).receives.map(({ title }) => title);
  expect(titles.filter((title) => title.startsWith('群英会')).sort()).toEqual([
    '群英会宝箱',
    '群英会每日奖励',
    '群英会赛季奖励',
  ]);
});

test('the first of a level stays in it until the next season begins', async () => {
  await openAsVeteran('GROUP_ARENA', 'leagueLastFights', 'leagueFirst');
  const seen = [];
  for (const hours of [0, 2, 1]) {
    await game.skip(hours * 60 * MINUTE_MS + 2 * MINUTE_MS);
    await game.pass(1000);
    seen.push([model().season?.state, model().level, model().rank]);
  }
  expect(seen).toEqual([
    ['SETTLEMENT', 3, 1],
    ['STOP', 3, 1],
    ['QUALIFICATION', 4, 0],
  ]);
});

test('a ranking that stays open tells the points of the new season', async () => {
  await openAsVeteran('GROUP_ARENA', 'leagueLastFights');
  await tapAndWait(scene('rankBtn'));
  const points = () => game.text('GroupArenaRankWin/selfView/valueTF');
  const before = points();
  await game.skip(5 * 60 * MINUTE_MS);
  await game.pass(1000);
  expect([before, points()]).toEqual(['530', '0']);
});
