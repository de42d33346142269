import { expect, test } from 'vitest';
import { AuctionBidHelper } from '#features/auction/AuctionBidHelper';
import { AuctionModule } from '#features/auction/AuctionModule';
import { TeamDungeonModule } from '#features/bounty/TeamDungeonModule';
import { SocialityModule } from '#features/friends/SocialityModule';
import { SocialityNetCmd } from '#features/friends/SocialityNetCmd';
import type { WorshipEntry } from '#features/groupFighting/records';
import { RankType } from '#features/ranking/RankType';
import type { TeamRecord } from '#features/team/records';
import { TeamNetCmd } from '#features/team/TeamNetCmd';
import { TeamType } from '#features/team/TeamType';
import { AuctionModuleIdx as Auction } from '#net/protocol/AuctionModuleIdx';
import { CorpsModuleIdx as Guilds } from '#net/protocol/CorpsModuleIdx';
import { GroupFightingModuleIdx as Fighting } from '#net/protocol/GroupFightingModuleIdx';
import { SocialityModuleIdx as Friends } from '#net/protocol/SocialityModuleIdx';
import { TeamDungeonModuleIdx as Bounty } from '#net/protocol/TeamDungeonModuleIdx';
import { TeamModuleIdx as Teams } from '#net/protocol/TeamModuleIdx';
import { game } from '#test/driver/GameDriver';
import { recordTips } from '#test/recordTips';
import { CAST } from './cast/cast';
import friends from './features/friends';
import mail from './features/mail';
import type { Player } from './game/Player';
import { PlayerLine } from './game/PlayerLine';
import { DAY_MS, HOUR_MS, MINUTE_MS } from './game/WorldClock';
import type { Guild } from './guild/Guild';
import { bossOf } from './guild/GuildBoss';
import { guildOf, guildsOf } from './guild/guilds';
import { standingsOf } from './ranking/boards';
import { teamOf } from './teams/teams';

function secondPlayer(stages: string[]): Player {
  const { world } = game.player;
  const second = world.createPlayer('second.1_3', '后来客', 1001, stages);
  world.welcome(second);
  return second;
}

/** What the second player's client would get. */
function answerTo(player: Player, module: number, command: number, args: object): unknown {
  const feature = player.world.features.answering(module, command);
  return feature?.answers?.[command]?.(player.stateOf(feature), args, player);
}

test.each([
  [RankType.TOWER, undefined],
  [RankType.CROSS_ARENA, undefined],
  [RankType.GUARD_CORPS, undefined],
  [RankType.PET, 4],
  [RankType.ITEM_WISH, undefined],
  [RankType.TEAM_TOWER, 3],
])('two players find each other in the same ranking: %s', async (type, sub) => {
  await game.login({ stages: ['veteran'] });
  const [first, second] = [game.player, secondPlayer(['veteran'])].map((player) => standingsOf(player, type, sub));
  expect(second?.entries).toEqual(first?.entries);
  expect(first?.own?.rank).not.toBe(second?.own?.rank);
  expect(first?.entries).toContainEqual(second?.own);
});

test.each([
  ['符阵首领放榜', RankType.RUNE_DUNGEON_DAILY, 0],
  // The second player hasn't been in the game since.
  ['秘境赛季奖励', RankType.PET_DUNGEON, 13],
])('two players are paid for the places that they had at midnight: %s', async (title, type, days) => {
  await game.login({ stages: ['veteran'] });
  const players = [game.player, secondPlayer(['veteran'])];
  await game.skip(days * DAY_MS + 14 * HOUR_MS - MINUTE_MS);
  const ranks = players.map((player) => standingsOf(player, type).own?.rank);
  await game.skip(2 * MINUTE_MS);
  const letters = players.map((player) => player.stateOf(mail).receives.find((letter) => letter.title === title));
  expect(letters.map((letter) => Number(/第(\d+)/.exec(letter?.content ?? '')?.[1]))).toEqual(ranks);
});

test('the best of the 论剑台 are honoured by both players', async () => {
  await game.login({ stages: ['veteran'] });
  const players = [game.player, secondPlayer(['veteran'])];
  const best = (player: Player) => (answerTo(player, Fighting.MODULE, Fighting.WORSHIP_TOP, {}) as WorshipEntry[])[0];
  const { playerBaseVo, worshipNum } = best(game.player) ?? {};
  const honoured = (worshipNum ?? 0) + players.length;
  for (const player of players) answerTo(player, Fighting.MODULE, Fighting.WORSHIP, { targetId: playerBaseVo?.id });
  expect(players.map((player) => best(player)?.worshipNum)).toEqual([honoured, honoured]);
});

test('two players become friends, and lose each other', async () => {
  await game.login({ stages: ['veteran'] });
  const second = secondPlayer([]);
  const found = SocialityNetCmd.ins.search(second.name);
  await game.untilAnswered();
  expect(await found).toMatchObject({ id: second.id, level: 1, fight: second.fight });
  SocialityNetCmd.ins.applyFriend([second.id]);
  await game.untilAnswered();
  const agree = () => answerTo(second, Friends.MODULE, Friends.COMMAND_AGREE_APPLY, { applicantId: game.player.id });
  const circle = game.player.stateOf(friends);
  const known = circle.friends;
  circle.friends = CAST.slice(0, 30).map(({ id }) => id);
  expect(agree).toThrow();
  circle.friends = known;
  agree();
  await game.until(() => SocialityModule.ins.isFriend(second.id), 'the friend');
  const line = new PlayerLine(second.world, { send: () => {}, terminate: () => {} });
  line.player = second;
  second.line = line;
  const isSeen = () => SocialityModule.ins.friends.get(second.id)?.data.online;
  line.enterGame();
  await game.until(() => isSeen() === true, 'the friend who has come');
  line.close();
  await game.until(() => isSeen() === false, 'the friend who has left');
  answerTo(second, Friends.MODULE, Friends.COMMAND_REMOVE_FRIEND, { target: game.player.id });
  await game.until(() => !SocialityModule.ins.isFriend(second.id), 'the end');
});

test('of two players who bid for the same goods the higher one gets them, and the other their stake', async () => {
  await game.login({ stages: ['veteran'] });
  const second = secondPlayer(['veteran']);
  const goods = AuctionModule.ins.getAuctionSite('FAMOUS_BOSS')?.auctionList[0] ?? expect.unreachable();
  const owned = () => [game.player, second].map(({ wallet }) => wallet.currencyMap['GOLD'] ?? 0);
  const before = owned();
  AuctionBidHelper.ins.SendAuctionBidding('FAMOUS_BOSS', goods);
  await game.until(() => goods.belong?.id === game.player.id, 'the lead');
  const bid = {
    auctionType: 'FAMOUS_BOSS',
    goodsId: goods.id,
    curPrice: goods.curPrice.amount,
    addPrice: goods.addPrice,
  };
  answerTo(second, Auction.MODULE, Auction.BIDDING, bid);
  await game.until(() => goods.belong?.id === second.id, 'the higher bid');
  expect(owned()).toEqual([before[0], (before[1] ?? 0) - goods.curPrice.amount]);
});

/** A guild whose chief is one of the cast and thinks about applicants. */
const isCareful = ({ vo, isFull, company }: Guild) => !vo.autoApprove && !isFull && company.players.length === 0;

test('a chief of the cast takes in the friend of a member, who may not do it', async () => {
  await game.login({ stages: ['veteran', 'guildless'] });
  const players = [game.player, secondPlayer(['veteran', 'guildless'])];
  const guild = guildsOf(game.player.world).find(isCareful) ?? expect.unreachable();
  for (const player of players) {
    answerTo(player, Guilds.MODULE, Guilds.CREATE_APPLY, { corpsId: guild.vo.id });
    await game.skip(MINUTE_MS);
  }
  expect(players.map(guildOf)).toEqual([guild, guild]);
});

test('a guild that is founded after another was left has an id of its own', async () => {
  await game.login({ stages: ['veteran', 'guildless'] });
  const second = secondPlayer(['veteran', 'guildless']);
  const found = (player: Player, name: string) =>
    answerTo(player, Guilds.MODULE, Guilds.CREATE_CORPS, { name, autoApprove: false, levelLimit: 0 });
  found(game.player, '一');
  found(second, '二');
  answerTo(game.player, Guilds.MODULE, Guilds.EXIT_CORPS, {});
  found(game.player, '三');
  expect(guildOf(game.player)?.vo.id).not.toBe(guildOf(second)?.vo.id);
});

test('a player who founds a guild no longer waits for another', async () => {
  await game.login({ stages: ['veteran', 'guildless'] });
  const { player } = game;
  const { vo, company } = guildsOf(player.world).find(isCareful) ?? expect.unreachable();
  answerTo(player, Guilds.MODULE, Guilds.CREATE_APPLY, { corpsId: vo.id });
  answerTo(player, Guilds.MODULE, Guilds.CREATE_CORPS, { name: '一', autoApprove: false, levelLimit: 0 });
  await game.skip(MINUTE_MS);
  expect(company.players).toEqual([]);
});

test('a player who has found a team is taken into no other, whose captain is told', async () => {
  await game.login({ stages: ['veteran'] });
  await game.untilAnswered();
  const { toasts } = recordTips();
  const players = [game.player, secondPlayer(['veteran'])] as const;
  const [teamType, second] = [TeamType.TEAM_DUNGEON, players[1]];
  const found = (player: Player) =>
    answerTo(player, Bounty.MODULE, Bounty.CREATE_TEAM, { teamName: player.name, difficultyId: 61 }) as TeamRecord;
  const team = found(players[0]);
  const mode = TeamDungeonModule.ins;
  mode.enterTeam(team);
  answerTo(second, Teams.MODULE, Teams.APPLY, { teamType, teamId: team.teamId });
  found(second);
  const isListed = () => mode.applyMap.getValues().some(({ id }) => id === second.id);
  await game.until(isListed, 'the applicant');
  TeamNetCmd.ins.agree(mode, [second.id]);
  await game.until(() => !isListed(), 'the answer');
  expect(toasts.at(-1)).toContain('对方已加入其他队伍');
  expect(players.map((player) => teamOf(player, teamType)?.players)).toEqual([[players[0]], [second]]);
});

test('a player who comes back to a guild days later finds the boss and the activity of that day', async () => {
  await game.login({ stages: ['veteran'] });
  const second = secondPlayer(['veteran']);
  const guild = guildOf(second) ?? expect.unreachable();
  const fighters = () => bossOf(guild, second.world).records.map(({ id }) => id);
  expect(fighters()).toContain(second.id);
  expect(guild.vo.dailyActive).toBeGreaterThan(0);
  guild.leave(second.id);
  await game.skip(2 * DAY_MS);
  expect(fighters()).not.toContain(second.id);
  expect(guild.vo.dailyActive).toBe(0);
});

test('a captain who ends the team before anybody has rolled leaves the reward to the others', async () => {
  await game.login({ stages: ['veteran'] });
  const second = secondPlayer(['veteran']);
  const args = { teamType: TeamType.TEAM_DUNGEON, applyIds: [second.id], teamName: '一', difficultyId: 61 };
  const { teamId } = answerTo(game.player, Bounty.MODULE, Bounty.CREATE_TEAM, args) as TeamRecord;
  answerTo(second, Teams.MODULE, Teams.APPLY, { ...args, teamId });
  answerTo(game.player, Teams.MODULE, Teams.AGREE, args);
  answerTo(game.player, Bounty.MODULE, Bounty.CHALLENGE, {});
  const before = second.wallet.currencyMap['GOLD'];
  answerTo(game.player, Teams.MODULE, Teams.QUIT_TEAM, args);
  expect(second.wallet.currencyMap['GOLD']).toBeGreaterThan(before ?? 0);
});
