import { expect, test } from 'vitest';
import type { BossGuildEntry } from '#features/guild/boss/records';
import { RankType } from '#features/ranking/RankType';
import { TeamType } from '#features/team/TeamType';
import { BoundaryConfigLO } from '#tables/tasks/BoundaryConfigLO';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import accumulateCharge from './activities/accumulateCharge';
import chargeLottery from './activities/chargeLottery';
import welfareCharge from './activities/welfareCharge';
import { castMember } from './cast/cast';
import { presenceOf } from './cast/presence';
import { cartsAt } from './escort/trips';
import { activityOf } from './features/activity';
import corpsBoss from './features/corpsBoss';
import mail from './features/mail';
import monthlyCard from './features/monthlyCard';
import order from './features/order';
import { baseVoOf } from './features/player';
import { DAY_MS, HOUR_MS, MINUTE_MS } from './game/WorldClock';
import { bossOf, GuildBoss } from './guild/GuildBoss';
import { trialOf } from './guild/GuildTrial';
import { guildsOf } from './guild/guilds';
import { ownGuild } from './guild/ownGuild';
import { personOf } from './guild/personOf';
import { standingsOf } from './ranking/boards';
import { FAN_LOTTERY, FESTIVAL_CHARGE, WELFARE_CHARGE } from './tables/chargeActivities/activities';
import { teamsFor } from './teams/teams';
import { seasonOf } from './teamTower/season';

// The past that the world makes up when somebody first looks has to fit the age of what it is about.

const world = () => game.player.world;
const standings = (type: string, sub?: number) => standingsOf(game.player, type, sub);

test('a veteran has the level of their realm, and has paid the same wherever it is counted', async () => {
  await game.login({ stages: ['veteran'] });
  const { player } = game;
  expect(baseVoOf(player).level).toBe(BoundaryConfigLO.get(player.realm)?.playerLevel);
  const counted = [
    player.stateOf(order).totalChargeMoney * 10,
    player.stateOf(monthlyCard).monthlyCardChargeMoneys.SUPER_CARD,
    activityOf(player, accumulateCharge, FESTIVAL_CHARGE).content.accumulateMoney,
    activityOf(player, chargeLottery, FAN_LOTTERY).content.accumulateMoney,
    activityOf(player, welfareCharge, WELFARE_CHARGE).content.accumulateMoney,
  ];
  expect(new Set(counted)).toEqual(new Set([4200]));
});

test('a boss of the guild’s trial was fought since the last one fell, and the next one by nobody', async () => {
  await game.login({ stages: ['veteran'] });
  const trial = trialOf(ownGuild(game.player), world());
  const { level } = trial;
  const times = Array.from({ length: level }, (_, index) => trial.recordsOf(index + 1))
    .flat()
    .map(({ time }) => time);
  expect(times).toEqual([...times].sort((a, b) => a - b));
  expect(times.at(-1)).toBeLessThanOrEqual(world().now());
  trial.strike(level, game.player.id, trial.life);
  expect([trial.level, trial.recordsOf(level + 1), [...trial.damagesOf(level + 1)]]).toEqual([level + 1, [], []]);
});

test('what the guilds have done to their bosses begins with the bosses’ coming', async () => {
  await game.login({ stages: ['veteran'] });
  const [guild] = guildsOf(world()).slice(-1);
  const seen = () => {
    const { bossId, total } = new GuildBoss(guild as NonNullable<typeof guild>, world());
    const [best] = standings('CORPS_BOSS_CORPS').entries as BossGuildEntry[];
    return { bossId, total, best: best?.value ?? 0, bestBoss: best?.bossLv };
  };
  const morning = seen();
  await game.skip(19 * HOUR_MS);
  const night = seen();
  await game.skip(HOUR_MS + 2 * MINUTE_MS);
  const dawn = seen();
  expect([morning.bossId, night.total, dawn.bossId]).toEqual([3, 0, 1]);
  expect([morning.bestBoss, dawn.bestBoss]).toEqual([4, 1]);
  for (const kind of ['total', 'best'] as const) expect(dawn[kind] / morning[kind]).toBeCloseTo(1 / 120, 2);
  // The cast of the player's own guild has fought on, too, without waiting for the player.
  await game.skip(4 * HOUR_MS);
  expect([bossOf(ownGuild(game.player), world()).bossId, game.player.stateOf(corpsBoss).box]).toEqual([
    3,
    { 1: 2, 2: 2 },
  ]);
});

test('a champion of an hour has been honoured by few, and a member of a minute was there a minute ago', async () => {
  await game.login({ stages: ['veteran', 'kingBattleEnd'] });
  const [champion] = standings(RankType.KING_BATTLE).entries as { beWorshipTimes?: number }[];
  expect(champion?.beWorshipTimes).toBeLessThan(100);
  const guild = ownGuild(game.player);
  const away = guild.applicants.find((id) => !personOf(world(), id).online) ?? '';
  guild.join(away);
  expect(personOf(world(), away)).toMatchObject({ online: true, loginTime: world().now() });
  await game.skip(HOUR_MS);
  game.player.line?.cut();
  expect(personOf(world(), game.player.id)).toMatchObject({ online: false, loginTime: world().now() });
});

test('everybody with a cart on the road was in the game when it set out', async () => {
  await openAsVeteran('ESCORT');
  const carts = cartsAt(world().now());
  const seen = carts.map(({ playerBaseVo: { id }, createTime }) => {
    const member = castMember(id);
    return !!member && presenceOf(world(), member).lastTime >= createTime;
  });
  expect(new Set(seen)).toEqual(new Set([true]));
});

test('nobody has climbed far in a tower that is an hour old', async () => {
  await game.login({ stages: ['veteran'] });
  const { vo } = seasonOf(world());
  await game.skip(vo.endTime + HOUR_MS + MINUTE_MS - world().now());
  const { difficult } = seasonOf(world()).vo;
  const times = standings(RankType.TEAM_TOWER, difficult).entries.map(({ value, addTime = 0 }) => {
    return [value, addTime <= world().now()];
  });
  expect(new Set(times.map(String))).toEqual(new Set(['1,true']));
  const teams = teamsFor(world(), { teamType: TeamType.TEAM_TOWER });
  expect(teams.map(({ state }) => (state as { level: number }).level)).toEqual(teams.map(() => 1));
});

test('the day’s best against the runes grow with the day, and yesterday’s place is among yesterday’s', async () => {
  await game.login({ stages: ['veteran'] });
  const best = () => standings('RUNE_DUNGEON_DAILY').entries[0]?.value ?? 0;
  await game.skip(14 * HOUR_MS - MINUTE_MS);
  const { own } = standings('RUNE_DUNGEON_DAILY');
  const evening = best();
  await game.skip(2 * MINUTE_MS);
  expect(best() / evening).toBeLessThan(0.01);
  const letter = game.player.stateOf(mail).receives.find(({ title }) => title === '符阵首领放榜');
  expect(letter?.content).toContain(`第${own?.rank}。`);
});

test('guilds have hardly any merit in an hour of the convoys’ season', async () => {
  await game.login({ stages: ['veteran'] });
  const merits = () => standings(RankType.GUARD_CORPS).entries.map(({ value }) => value);
  const [best = 0] = merits();
  // The next season’s fights begin at midnight.
  await game.skip(12 * DAY_MS + 15 * HOUR_MS);
  expect(Math.max(...merits()) / best).toBeCloseTo(1 / 48, 2);
});
