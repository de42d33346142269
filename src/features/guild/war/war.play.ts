import { expect, test, vi } from 'vitest';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { UiId } from '#framework/UiId';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { expel } from '#sandbox/features/corps';
import { DAY_MS, HOUR_MS } from '#sandbox/game/WorldClock';
import { warOf } from '#sandbox/guild/GuildWar';
import { ownGuild } from '#sandbox/guild/ownGuild';
import { standingsOf } from '#sandbox/ranking/boards';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { toughenCast } from '#test/driver/toughenCast';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { VList } from '#ui/list/VList';
import { CorpsMatchModule } from './CorpsMatchModule';
import { CorpsMatchNetCmd } from './CorpsMatchNetCmd';
import type { CorpsMatchDefenderRecord, FortressRecord } from './records';

const model = () => CorpsMatchModule.ins;
const ownWar = () => warOf(ownGuild(game.player), game.player.world);

test('an attack earns stars once; a locked fortress says what has to fall first', async () => {
  await openAsVeteran(UiId.CORPS_MATCH, 'warAttack');
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  await tapAndWait('CorpsMatchDuelWin/challegeBtn');
  const tips = recordTips();
  await tapAndWait('CorpsMatchFortressScene/中军帐');
  expect(tips.toasts).toEqual(['击破藏兵阁解锁']);
  await tapAndWait('CorpsMatchFortressScene/望江楼');
  const [before, beaten] = [ownWar().own.star, model().info?.winTimes ?? 0];
  game.tap('CorpsMatchFortressDetailWin/挑战');
  game.tap('CorpsMatchFortressDetailWin/挑战');
  await game.untilSeen('FigureResultWin');
  await game.pass(600);
  game.tap('FigureResultWin/timeTF');
  await game.untilGone('FigureResultWin');
  const { star } = ownWar().own;
  expect([star - before, model().pairing?.owner.star, model().info?.winTimes]).toEqual([3, star, beaten + 1]);
});

test('an attack that fails ends as a defeat, which earns a star all the same', async () => {
  await openAsVeteran(UiId.CORPS_MATCH, 'warAttack');
  await tapAndWait('CorpsMatchDuelWin/challegeBtn', 'CorpsMatchFortressScene/望江楼');
  const { star } = ownWar().own;
  toughenCast();
  game.tap('CorpsMatchFortressDetailWin/挑战');
  await game.untilSeen('FigureResultWin/failView/rewardView');
  expect(ownWar().own.star).toBe(star + 1);
});

test('a player who aims at a defender attacks no other when one above has just fallen', async () => {
  await openAsVeteran(UiId.CORPS_MATCH, 'warAttack');
  const war = ownWar();
  const { players } = war.enemy.find(2) as Required<FortressRecord>;
  for (const place of players) place.broken = false;
  CorpsMatchNetCmd.ins.forget();
  CorpsMatchNetCmd.ins.getOpponentInfo(false);
  await tapAndWait('CorpsMatchDuelWin/challegeBtn', 'CorpsMatchFortressScene/望江楼');
  const button = middleOnScreen(game.node('CorpsMatchFortressPlayerItem#2/挑战'));
  const attacked = vi.spyOn(CorpsMatchNetCmd.ins, 'challenge');
  const refused = vi.spyOn(CorpsMatchNetCmd.ins.battleLock, 'take');
  war.strike(war.own, war.own.fighters[0] ?? '', players[0] as CorpsMatchDefenderRecord, true);
  await game.until(() => model().enemy.find(2)?.playerVos.length === players.length - 1, 'the fall');
  game.frames(1);
  game.tapAt(button);
  expect([attacked.mock.calls.length, refused.mock.results[0]?.value]).toEqual([1, null]);
});

test('officers mark as many fortresses as may be; one that falls frees its mark and makes the guild stronger', async () => {
  await openAsVeteran(UiId.CORPS_MATCH, 'warAttack');
  await tapAndWait('CorpsMatchDuelWin/challegeBtn');
  const tips = recordTips();
  const window = 'CorpsMatchFortressDetailWin';
  const mark = (name: string) =>
    tapAndWait(`CorpsMatchFortressScene/${name}`, `${window}/tabBtn`, `${window}/closeBtn`);
  await mark('望江楼');
  await mark('听潮渡');
  await mark('落雁坡');
  const war = ownWar();
  const { players } = war.enemy.find(1) as Required<FortressRecord>;
  const life = () =>
    war.fightersOf(game.player, players[0] as CorpsMatchDefenderRecord).attacker.units[0].values?.HP ?? 0;
  const before = life();
  for (const place of players) if (!place.broken) war.strike(war.own, war.own.fighters[0] ?? '', place, true);
  await game.until(() => !!model().enemy.find(1)?.isBroken, 'the fall');
  await mark('落雁坡');
  expect(tips.toasts).toEqual(['标记成功', '标记成功', '可标记的据点数已达上限', '标记成功']);
  expect(life()).toBeGreaterThan(before);
});

test('a member takes a place and leaves it; an officer fills places when the members have had their time', async () => {
  await openAsVeteran(UiId.CORPS_MATCH, 'warGarrison');
  await tapAndWait('CorpsMatchDuelWin/challegeBtn');
  const post = () => ownWar().own.placeOf(game.player.id)?.fortressId;
  await tapAndWait('CorpsMatchFortressItem#1/postBtn');
  game.tap('ConfirmWin/sureBtn');
  game.tap('CorpsMatchFortressItem#1/postBtn');
  await game.until(() => model().selfFortressId === 7, 'the place');
  // The question came up before the reply and is still about taking the place: a yes doesn't leave it.
  await tapAndWait('ConfirmWin/sureBtn');
  expect([post(), model().selfFortressId]).toEqual([7, 7]);
  await tapAndWait('CorpsMatchFortressItem#1/postBtn', 'ConfirmWin/sureBtn');
  await game.until(() => model().selfFortressId === undefined, 'the way out');
  expect(post()).toBeUndefined();

  await game.skip(1.2 * HOUR_MS);
  await game.untilSeen('CorpsMatchFortressScene/oneKeyDefendBtn');
  await tapAndWait('CorpsMatchFortressScene/oneKeyDefendBtn');
  const waiting = model().waitDeployPlayerVos.length;
  await tapAndWait('待命', 'CorpsMatchSetDefendSelectItem#1', 'CorpsMatchSetDefendSelectItem#2', '确定');
  await game.until(() => model().waitDeployPlayerVos.length === waiting - 2, 'two more defenders');
  await game.pass(600);
  // The next defender takes the place of the one who leaves.
  game.tap('CorpsMatchSetDefendSlotItem#1');
  await game.until(() => model().waitDeployPlayerVos.length === waiting - 1, 'one fewer');
  await tapAndWait('CorpsMatchSetDefendSlotItem#1');
  expect(model().waitDeployPlayerVos.length).toBe(waiting - 1);

  const guild = ownGuild(game.player);
  const { id } =
    guild.company.seats.find(({ job, id }) => job === 'MEMBER' && ownWar().own.placeOf(id)) ?? expect.unreachable();
  expel(guild, id);
  expect(ownWar().own.placeOf(id)).toBeUndefined();
});

test('reports that stay open tell what happens meanwhile, and move nobody who reads further down', async () => {
  await openAsVeteran(UiId.CORPS_MATCH, 'warAttack');
  await tapAndWait('CorpsMatchDuelWin/challegeBtn', 'CorpsMatchFortressScene/reportBtn');
  const listOf = (window: string) => game.node(`${window}/list`).getComponent(VList) as VList;
  const lines = listOf('CorpsMatchReportWin');
  const { length } = lines.array;
  lines.scrollTo(length - 1);
  game.frames(2);
  const read = game.text('CorpsMatchReportLine#2/timeTF');
  const war = ownWar();
  const place = war.enemy.open[0]?.players.find(({ broken }) => !broken) ?? expect.unreachable();
  war.strike(war.own, war.own.fighters[0] ?? '', place, true);
  await game.until(() => lines.array.length === length + 1, 'the attack');
  game.frames(2);
  expect(game.text('CorpsMatchReportLine#2/timeTF')).toBe(read);

  await tapAndWait('CorpsMatchReportWin/closeBtn', 'CorpsMatchFortressScene/closeBtn');
  await game.open(UiId.CORPS_MATCH);
  await tapAndWait('CorpsMatchDuelWin/reportBtn');
  const rounds = listOf('CorpsMatchRecordWin');
  const before = rounds.array.length;
  await game.skip(14 * HOUR_MS);
  await game.until(() => rounds.array.length === before + 1, 'the round');
});

test('the round ends: the map closes, the winner is counted and paid, and the dot stays for deeds alone', async () => {
  await openAsVeteran(UiId.CORPS_MATCH, 'warAttack');
  await tapAndWait('CorpsMatchDuelWin/challegeBtn');
  const wins = model().info?.corpsWinTimes ?? 0;
  await game.skip(14 * HOUR_MS);
  await game.untilGone('CorpsMatchFortressScene');
  await game.until(() => model().info?.corpsWinTimes === wins + 1, 'the victory');
  expect([model().checkStart(), model().calendar.activityState, isLit(UiId.CORPS_MATCH)]).toEqual([
    false,
    'noRound',
    true,
  ]);
  await game.skip(7 * HOUR_MS);
  await game.until(() => model().calendar.activityState === 'garrison', 'the next round');
});

test('a guild has the same points in the war and in its ranking, also after a round', async () => {
  await game.login({ stages: ['veteran', 'warAttack'] });
  const war = ownWar();
  const pointsOf = (id: unknown) =>
    standingsOf(game.player, 'CORPS_MATCH').entries.find((entry) => (entry as { corpsId?: unknown }).corpsId === id)
      ?.value;
  const { own, enemy } = war;
  expect([pointsOf(own.id), pointsOf(enemy.id)]).toEqual([own.score, enemy.score]);
  await game.skip(14 * HOUR_MS);
  for (const { opponentId, opponentInitScore = 0, opponentObtainScore = 0 } of war.rounds)
    if (opponentId) expect(pointsOf(opponentId)).toBe(opponentInitScore + opponentObtainScore);
  const { ownerInitScore = 0, ownerObtainScore = 0 } = war.rounds.at(-1) ?? {};
  expect(pointsOf(own.id)).toBe(ownerInitScore + ownerObtainScore);
  // On Monday all begin the next season alike.
  await game.skip(4 * DAY_MS + 7 * HOUR_MS);
  expect(new Set(standingsOf(game.player, 'CORPS_MATCH').entries.map(({ value }) => value))).toEqual(new Set([1480]));
  // Rounds are settled, too, while nobody looks on.
  expect(war.rounds.at(-1)?.ownerObtain).toBeGreaterThan(0);
});
