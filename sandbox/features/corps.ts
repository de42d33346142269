import { CorpsLogType } from '#features/guild/CorpsLogType';
import { CorpsPermissionType } from '#features/guild/CorpsPermissionType';
import type { CorpsCommands } from '#features/guild/records';
import { CORPS_LIST_ENTRY } from '#features/ranking/records';
import type { Id } from '#framework/requests/Commands';
import { dayStartOf } from '#framework/time/midnights';
import { CorpsModuleIdx as Idx } from '#net/protocol/CorpsModuleIdx';
import { CorpsActiveBoxConfigLO } from '#tables/guild/CorpsActiveBoxConfigLO';
import { CorpsDonateSettingLO } from '#tables/guild/CorpsDonateSettingLO';
import { CorpsGlobleSettingLO } from '#tables/guild/CorpsGlobleSettingLO';
import { castMember } from '../cast/cast';
import { playerIdOf } from '../game/accounts';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { HOUR_MS } from '../game/WorldClock';
import { Guild, type GuildSeat, newSeat } from '../guild/Guild';
import { warOf } from '../guild/GuildWar';
import { guildOf, guildsOf, loners, takeOver } from '../guild/guilds';
import { allowed, isAllowed, ownGuild } from '../guild/ownGuild';
import { personOf } from '../guild/personOf';
import { announce } from './chat';
import { mailUnclaimed } from './mail';
import playerFeature from './player';

/** The code with which a chief is kept from leaving others behind. It comes as the reply's content. */
const CHIEF_MUST_STAY = -34038;
/** How long the cast thinks: a chief about an application that no player may answer, others about a new guild. */
const ANSWER_MS = 6000;
const FOUNDED_SERIAL = 950_001;
const APPLIES_AT_ONCE = 5;
const APPLICANTS = 5;
const PAUSE_MS = 45_000;
const DONORS = 12;
/** How many of the cast have given before a player comes: enough to open the guild's treasure. */
const EARLY_DONORS = 4;

/** Counts the guilds that are no more, too: none has the id of another. */
const newRegister = () => ({ founded: 0 });

interface Membership {
  exitTime: number;
  drawDailyBoxIds: number[];
  donateMap: Record<number, number>;
}

const corps = feature<Membership, CorpsCommands>({
  module: Idx.MODULE,
  state: () => ({ exitTime: 0, drawDailyBoxIds: [], donateMap: {} }),
  loginData: (_state, player) => ({ corpsId: guildOf(player)?.vo.id ?? -1 }),
  stages: {
    veteran(_state, player) {
      const guild = takeOver(player);
      // The guild has seats for all who apply.
      if (guild)
        guild.applicants = loners(player.world)
          .map(({ id }) => id)
          .slice(0, APPLICANTS);
    },
    /** The veteran has handed the guild over. */
    guildMember(_state, player) {
      const guild = ownGuild(player);
      demise(guild, player.id, guild.seatOfJob('VICE_CHIEF')?.id ?? '');
    },
    guildless(_state, player) {
      const guild = ownGuild(player);
      demise(guild, player.id, guild.seatOfJob('VICE_CHIEF')?.id ?? '');
      guild.company.remove(player.id);
    },
  },
  newDay(state, player) {
    // Guilds without players begin their day, too, as somebody may join one.
    for (const guild of guildsOf(player.world)) guild.beginDay(payBoxes);
    state.drawDailyBoxIds = [];
    state.donateMap = {};
    // A client that stays in the game over midnight sends no request that would have its guild live on.
    const own = player.line && guildOf(player);
    if (own) liveOn(own, player.world);
  },
  hears(_state, { what }, player) {
    if (what === 'CORPS_PARTING') payBoxes(player);
  },
  holds: {
    CORPS_RESOURCE: {
      change(_state, _code, amount, player) {
        if (amount > 0) guildOf(player)?.gainActive(amount, player.id);
      },
    },
  },
  answers: {
    [Idx.GET_MODULE_INFO]({ exitTime, drawDailyBoxIds, donateMap }, _args, player) {
      const guild = guildOf(player);
      const seat = guild?.seatOf(player.id) ?? newSeat(player.id, 0);
      if (guild) liveOn(guild, player.world);
      const info = { corpsVo: guild?.corps, job: guild && seat.job, joinedTime: seat.joinedTime, exitTime };
      return { ...seat, info, drawDailyBoxIds, donateMap, taskInfos: {} };
    },
    [Idx.CORPS_LIST](_state, { pageIndex, pageSize, name }, { world }) {
      const found = guildsOf(world).filter(({ vo }) => vo.name.includes(name ?? ''));
      return { result: pageOf(found, pageIndex, pageSize).map(({ corps }) => corps) };
    },
    [Idx.CORPS_RANKING](_state, { pageIndex, pageSize }, player) {
      const ranked = guildsOf(player.world).map(({ corps }) => ({
        ...corps,
        _cls_: CORPS_LIST_ENTRY as typeof CORPS_LIST_ENTRY,
        fight: corps.corpsFight,
      }));
      ranked.sort((a, b) => b.fight - a.fight);
      const selfIndex = 1 + ranked.findIndex(({ id }) => id === guildOf(player)?.vo.id);
      return { result: pageOf(ranked, pageIndex, pageSize), selfIndex };
    },
    [Idx.VIEW_OTHER_CORPS](_state, { corpsId }, player) {
      const { corps, members } = find(player, corpsId);
      return { corpsVO: corps, memberInfos: members };
    },

    [Idx.CREATE_APPLY](_state, { corpsId }, player) {
      if (guildOf(player)) refuse('你已拥有帮派，不可申请加入');
      const guild = find(player, corpsId);
      if (!canApply(guild, player)) refuse('不符合该帮派的申请条件');
      applyTo(guild, player);
    },
    [Idx.CANCEL_APPLY](_state, { corpsId }, player) {
      find(player, corpsId).drop(player.id);
    },
    /** The world picks the guilds. One that takes anybody has the player at once. */
    [Idx.ONEKEY_APPLY](_state, _args, player) {
      if (guildOf(player)) refuse('你已拥有帮派，不可申请加入');
      const open = guildsOf(player.world).filter((guild) => canApply(guild, player));
      if (open.length === 0) refuse('暂无可申请的帮派');
      for (const guild of open.slice(0, APPLIES_AT_ONCE)) if (!guildOf(player)) applyTo(guild, player);
      return bare(0);
    },
    [Idx.LOAD_APPLY_MEMBERS]: (_state, _args, player) => applicantsOf(player),
    [Idx.GET_CORPS_APPLY_LIST]: (_state, _args, player) => applicantsOf(player),
    [Idx.APPROVE_APPLY](_state, { targetId, agree }, player) {
      answer(allowed(player, CorpsPermissionType.APPROVE_APPLY), `${targetId}`, agree, player.world);
    },
    [Idx.ONE_KEY_APPROVE_APPLY](_state, { agree }, player) {
      const guild = allowed(player, CorpsPermissionType.APPROVE_APPLY);
      if (agree && guild.isFull) refuse('帮派人数已满');
      // An applicant for whom there is no seat goes on waiting.
      for (const id of [...guild.applicants]) if (!agree || !guild.isFull) answer(guild, id, agree, player.world);
    },
    [Idx.UPDATE_AUTO_APPLY](_state, { autoApply }, player) {
      const guild = allowed(player, CorpsPermissionType.MODIFY_AUTO_APPLY);
      guild.vo.autoApprove = autoApply;
      guild.tellAll(Idx.PUSH_CORPS_CHANGED, player.id);
      return autoApply;
    },
    [Idx.APPLY_LEVEL_LIMIT](_state, { level }, player) {
      const guild = allowed(player, CorpsPermissionType.MODIFY_APPLY_LEVEL);
      guild.vo.applyLevelLimit = level;
      guild.tellAll(Idx.PUSH_CORPS_CHANGED, player.id);
      return level;
    },

    [Idx.CREATE_CORPS](_state, { name, icon, backgroundId, colorId, autoApprove, levelLimit }, player) {
      const { world } = player;
      const guilds = guildsOf(world);
      if (guildOf(player)) refuse('你已拥有帮派');
      if (isNameTaken(player, name)) refuse('帮派名已被使用');
      const paid = player.trade(CorpsGlobleSettingLO.get('CORPS:CREATE_CORPS_COST')?.content, []);
      const id = playerIdOf(3, FOUNDED_SERIAL + world.shared(newRegister).founded++);
      const flag = { icon, backgroundId, colorId };
      const rest = { level: 1, exp: 0, post: '', autoApprove, applyLevelLimit: levelLimit, dailyActive: 0 };
      const guild = new Guild(world, { id, name, ...flag, ...rest }, [
        newSeat(player.id, world.now(), { job: 'CHIEF' }),
      ]);
      for (const each of guilds) each.drop(player.id);
      guilds.push(guild);
      player.tell('CORPS_JOIN');
      announce(world, 3, { player: [{ name: player.name }], corp: name });
      for (const [index, { id: fanId }] of loners(world).entries()) {
        guild.company.soon(ANSWER_MS * (1 + index), player.id, () => {
          if (guildOf({ id: fanId, world })) return;
          if (guild.vo.autoApprove) admit(guild, fanId, world);
          else guild.apply(fanId);
        });
      }
      return paid;
    },
    [Idx.LOAD_CORPS](_state, _args, player) {
      liveOn(ownGuild(player), player.world);
      return ownGuild(player).corps;
    },
    [Idx.CHANGE_CORPS_NAME](_state, { newName }, player) {
      const guild = ofChief(player);
      if (isNameTaken(player, newName)) refuse('帮派名已被使用');
      const paid = player.trade(CorpsGlobleSettingLO.get('CHANGE_NAME_COST')?.content, []);
      guild.vo.name = newName;
      guild.company.push(Idx.MODULE, Idx.PUSH_CHANGE_NAME, newName, player.id);
      return paid;
    },
    [Idx.MODIFY_CORPS_POST](_state, { content }, player) {
      const guild = ofChief(player);
      guild.vo.post = content;
      guild.log(CorpsLogType.MODIFY_POST, [player.id]);
      guild.tellAll(Idx.PUSH_POST_CHANGED, player.id);
    },
    [Idx.CHANGE_ICON](_state, flag, player) {
      const guild = ofChief(player);
      Object.assign(guild.vo, flag);
      guild.tellAll(Idx.PUSH_CORPS_CHANGED, player.id);
    },
    [Idx.LOAD_CORPS_LOGS]: (_state, _args, player) => ownGuild(player).logs,
    [Idx.RECRUIT](_state, _args, player) {
      ownGuild(player);
    },

    [Idx.LOAD_CORPS_MEMBER]({ exitTime }, _args, player) {
      const guild = guildOf(player);
      const seat = guild?.seatOf(player.id);
      if (guild && seat) return { ...guild.memberOf(seat), exitTime };
      return { ...personOf(player.world, player.id), ...newSeat(player.id, 0), job: '', corpsId: -1, exitTime };
    },
    [Idx.LOAD_CORPS_MEMBERS]: (_state, { name }, player) =>
      ownGuild(player).members.filter((member) => member.name.includes(name ?? '')),
    [Idx.DEMISE_CORPS](_state, { targetId }, player) {
      demise(ofChief(player), player.id, `${targetId}`);
    },
    [Idx.SET_MEMBER_JOB](_state, { targetId, job }, player) {
      const guild = ofChief(player);
      const seat = guild.seatOf(targetId) ?? refuse(ErrorCode.NOT_FOUND);
      guild.log(job === 'MEMBER' ? CorpsLogType.DOWN_JOB : CorpsLogType.UP_JOB, [seat.id]);
      seat.job = job;
      guild.tellAll(Idx.PUSH_MEMBER_CHANGED, player.id);
      return bare(0);
    },
    [Idx.FIRE_MEMBER](_state, { targetId }, player) {
      const guild = ownGuild(player);
      const isOfficer = ['CHIEF', 'VICE_CHIEF'].includes(guild.seatOf(player.id)?.job ?? '');
      const seat = guild.seatOf(targetId) ?? refuse(ErrorCode.NOT_FOUND);
      if (!isOfficer || ['CHIEF', 'VICE_CHIEF'].includes(seat.job)) refuse('权限不足');
      expel(guild, seat.id);
    },
    [Idx.EXIT_CORPS](state, _args, player) {
      const guild = ownGuild(player);
      const isAlone = guild.company.seats.length === 1;
      if (guild.seatOf(player.id)?.job === 'CHIEF' && !isAlone) return CHIEF_MUST_STAY;
      part(guild, player.id);
      if (isAlone) guildsOf(player.world).splice(guildsOf(player.world).indexOf(guild), 1);
      state.exitTime = player.world.now();
      return null;
    },

    [Idx.CORPS_DONATE](state, { donateId }, player) {
      const guild = ownGuild(player);
      const seat = guild.seatOf(player.id) ?? refuse(ErrorCode.NOT_FOUND);
      const row = CorpsDonateSettingLO.get(donateId) ?? refuse(ErrorCode.NOT_FOUND);
      const times = state.donateMap[donateId] ?? 0;
      if (times >= row.timesLimit) refuse('该捐献已达上限');
      const costs = player.take(row.costItems);
      const rewards = player.give(row.rewards);
      state.donateMap[donateId] = times + 1;
      guild.noteDonation(seat, rewards[0]?.amount ?? 0);
      player.tell('CORPS_DONATE');
      return { costs, rewards, todayDonateTimes: seat.todayDonateTimes };
    },
    [Idx.DRAW_ACTIVE_REWARD]({ drawDailyBoxIds }, { boxId }, player) {
      const row = CorpsActiveBoxConfigLO.get(boxId) ?? refuse(ErrorCode.NOT_FOUND);
      if (drawDailyBoxIds.includes(row.id)) refuse('奖励已经领取');
      if (ownGuild(player).vo.dailyActive < row.active) refuse('帮派活跃度不足');
      drawDailyBoxIds.push(row.id);
      return player.give(row.rewards);
    },
    [Idx.DRAW_DAILY_TASK_REWARD]: () => refuse(ErrorCode.NOT_HERE),
    [Idx.DRAW_ADVERTISEMENT_REWARD]: () => refuse(ErrorCode.NOT_HERE),
    [Idx.GET_WAREHOUSE_INFO]: () => refuse(ErrorCode.NOT_HERE),
    [Idx.WAREHOUSE_STORE]: () => refuse(ErrorCode.NOT_HERE),
    [Idx.WAREHOUSE_TAKE]: () => refuse(ErrorCode.NOT_HERE),
  },
});

export default corps;

/** The boxes of the guild's day that a member has not opened. */
function payBoxes(member: Player): void {
  const { drawDailyBoxIds } = member.stateOf(corps);
  const { dailyActive } = ownGuild(member).vo;
  const boxes = CorpsActiveBoxConfigLO.getAll().filter(
    ({ id, active }) => active <= dailyActive && !drawDailyBoxIds.includes(id),
  );
  drawDailyBoxIds.push(...boxes.map(({ id }) => id));
  mailUnclaimed(member, '帮派活跃宝箱', boxes);
}

/** A member leaves. What a real player has earned here and not taken is paid before. */
function part(guild: Guild, id: string, type?: CorpsLogType): Player | undefined {
  const player = guild.company.players.find((each) => each.id === id);
  player?.tell('CORPS_PARTING');
  warOf(guild, guild.company.world).dismiss(id);
  guild.leave(id, type);
  return player;
}

/** Throws a member out. */
export function expel(guild: Guild, id: string): void {
  const player = part(guild, id, CorpsLogType.FIRE_MEMBER);
  if (!player) return;
  player.stateOf(corps).exitTime = player.world.now();
  player.push(Idx.MODULE, Idx.PUSH_FIRE_MEMBER, null);
}

function find({ world }: Player, corpsId: Id): Guild {
  return guildsOf(world).find(({ vo }) => vo.id === `${corpsId}`) ?? refuse(ErrorCode.NOT_FOUND);
}

function ofChief(player: Player): Guild {
  const guild = ownGuild(player);
  return guild.seatOf(player.id)?.job === 'CHIEF' ? guild : refuse('权限不足');
}

function isNameTaken({ world }: Player, name: string): boolean {
  return guildsOf(world).some(({ vo }) => vo.name === name);
}

function canApply(guild: Guild, player: Player): boolean {
  return !guild.isFull && player.stateOf(playerFeature).playerVo.level >= guild.vo.applyLevelLimit;
}

function applyTo(guild: Guild, player: Player): void {
  const { id, world } = player;
  if (guild.vo.autoApprove) {
    admit(guild, id, world);
    return;
  }
  guild.apply(id);
  if (guild.company.players.some((member) => isAllowed(guild, member, CorpsPermissionType.APPROVE_APPLY))) return;
  world.at(world.now() + ANSWER_MS, () => {
    if (guild.applicants.includes(id) && !guild.isFull) admit(guild, id, world);
  });
}

function answer(guild: Guild, id: string, isWelcome: boolean, world: GameWorld): void {
  if (isWelcome && guild.isFull) refuse('帮派人数已满');
  if (isWelcome && guild.applicants.includes(id)) admit(guild, id, world);
  else guild.drop(id);
}

function admit(guild: Guild, id: string, world: GameWorld): void {
  for (const each of guildsOf(world)) each.drop(id);
  guild.join(id);
}

function demise(guild: Guild, chiefId: string, heirId: string): void {
  const [chief, heir] = [guild.seatOf(chiefId), guild.seatOf(heirId)];
  if (!chief || !heir) refuse(ErrorCode.NOT_FOUND);
  chief.job = 'MEMBER';
  heir.job = 'CHIEF';
  guild.log(CorpsLogType.DEMISE_JOB, [chiefId, heirId]);
  guild.tellAll(Idx.PUSH_MEMBER_CHANGED, chiefId);
}

function applicantsOf(player: Player) {
  return ownGuild(player).applicants.map((id) => personOf(player.world, id));
}

function pageOf<Row>(rows: readonly Row[], page: number, size: number): Row[] {
  return rows.slice((page - 1) * size, page * size);
}

/** While somebody looks on, each of the cast gives once a day. It ends, so that time can be skipped. */
function liveOn(guild: Guild, world: GameWorld): void {
  const now = world.now();
  if (guild.busyUntil > now) return;
  const cast = guild.company.seats.filter(({ id }) => castMember(id));
  const donors = cast.filter(({ todayDonateTimes }) => todayDonateTimes === 0).slice(0, DONORS);
  // Some have given already when the first player looks on: one an hour since the day began.
  const begin = Math.max(dayStartOf(now), ...donors.map(({ joinedTime }) => joinedTime));
  const isFirstLook = cast.every(({ todayDonateTimes }) => todayDonateTimes === 0);
  const early = isFirstLook ? Math.min(EARLY_DONORS, donors.length, Math.floor((now - begin) / HOUR_MS)) : 0;
  guild.busyUntil = now + PAUSE_MS * (donors.length - early);
  const gifts = CorpsDonateSettingLO.getAll();
  for (const [index, donor] of donors.entries()) {
    const [contribution, active] = gifts[index % 2]?.rewards?.list ?? [];
    const give = (seat: GuildSeat, time?: number) => {
      guild.noteDonation(seat, contribution?.amount ?? 0, time);
      guild.gainActive(active?.amount ?? 0, seat.id);
    };
    if (index < early) give(donor, now - (early - index) * HOUR_MS);
    else guild.company.soon(PAUSE_MS * (index + 1 - early), donor.id, (seat) => give(seat));
  }
}
