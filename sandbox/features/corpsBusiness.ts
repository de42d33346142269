import { CorpsPermissionType } from '#features/guild/CorpsPermissionType';
import type { AssistRequest, CorpsBusinessCommands } from '#features/guild/treasure/records';
import type { Id } from '#framework/requests/Commands';
import { hasId } from '#framework/tally';
import { Schedule } from '#framework/time/Schedule';
import { CorpsBusinessModuleIdx as Idx } from '#net/protocol/CorpsBusinessModuleIdx';
import { FamousConfigSettingLO } from '#tables/famousBoss/FamousConfigSettingLO';
import { CorpsBusinessValueConfigLO as Value } from '#tables/guild/CorpsBusinessValueConfigLO';
import { CorpsNoticeConfigLO } from '#tables/guild/CorpsNoticeConfigLO';
import { CorpsTreasureConfigLO } from '#tables/guild/CorpsTreasureConfigLO';
import { CorpsMatchValueConfigLO as War } from '#tables/guildWar/CorpsMatchValueConfigLO';
import { castMember } from '../cast/cast';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf } from '../game/records';
import type { Guild } from '../guild/Guild';
import { allowed, ownGuild } from '../guild/ownGuild';
import { bargain, treasureOf } from '../guild/treasury';

const ASSIST_REWARD = '3_3_10';
/** After a member has come into the game, an officer of the cast calls to the convoys. */
const CALL_MS = 90_000;

interface Business {
  /** Until when the player may not call the guild again, by the kind of call. */
  noticeTime: Record<string, number>;
  assistTimes: number;
  /** The members whom the player has helped today. */
  assisted: Id[];
  dailyBuyTimes: number;
}

export default feature<Business, CorpsBusinessCommands>({
  module: Idx.MODULE,
  state: () => ({ noticeTime: {}, assistTimes: 0, assisted: [], dailyBuyTimes: 0 }),
  loginData: ({ noticeTime }) => ({ noticeTime }),
  newDay(state) {
    state.assistTimes = state.dailyBuyTimes = 0;
    state.assisted = [];
  },
  answers: {
    [Idx.GET_MODULE_INFO]({ assistTimes }, _args, player) {
      const guild = ownGuild(player);
      const officer = guild.seatOfJob('VICE_CHIEF');
      if (officer && castMember(officer.id)) {
        guild.company.soon(CALL_MS, officer.id, () => callTo(guild, 'GUARD', officer.id));
      }
      return { assistTimes };
    },
    [Idx.GET_REQ_ASSIST_LIST]: (state, _args, player) => requestsOf(player, state),
    [Idx.REQ_ASSIST](_state, _args, player) {
      ownGuild(player);
      return bare(0);
    },
    [Idx.ASSIST_OTHER](state, { target }, player) {
      if (hasId(state.assisted, target)) refuse('已经协助过了');
      if (state.assistTimes >= (Value.DAILY_ASSIST_MAX_TIMES ?? 0)) refuse('已达日协助次数');
      state.assisted.push(target);
      state.assistTimes++;
      return player.give(ASSIST_REWARD);
    },

    [Idx.GET_CORPS_TREASURE_INFO]({ dailyBuyTimes }, _args, player) {
      const treasure = treasureOf(ownGuild(player), player.world);
      return treasure && { ...treasure, dailyBuyTimes };
    },
    [Idx.BARGAIN_PRICE](_state, _args, player) {
      const amount = bargain(ownGuild(player), player.world, player.id) ?? refuse('今日已经议价');
      player.tell('CORPS_BARGAIN');
      return amount;
    },
    [Idx.BUY_TREASURE](state, { price }, player) {
      const treasure = treasureOf(ownGuild(player), player.world) ?? refuse('珍宝阁已结束');
      const row = CorpsTreasureConfigLO.get(treasure.id) ?? refuse(ErrorCode.NOT_FOUND);
      if (hasId(treasure.buyMemberIds ?? [], player.id)) refuse('已经购买');
      if (price < treasure.curPrice) refuse('价格已经变动');
      const paid = player.trade(amountsOf(Value.TREASURE_COST, treasure.curPrice), row.rewards);
      treasure.buyMemberIds?.push(player.id);
      state.dailyBuyTimes++;
      return paid;
    },

    [Idx.CORPS_NOTICE]({ noticeTime }, { type }, player) {
      const guild = allowed(player, CorpsPermissionType.NOTICE);
      // The client itself keeps to the pause, as the activity's next phase cuts it short.
      noticeTime[type] = player.world.now() + (CorpsNoticeConfigLO.get(type)?.coolTime ?? 0) * 1000;
      callTo(guild, type, player.id, startOf(type, player.world.now()));
      return bare(0);
    },
  },
});

/** When the activity begins to which the guild is called: it may be a little later. */
function startOf(type: string, now: number): number {
  const cron = { CORPS_MATCH: War.START_CRON, FAMOUS_BOSS: FamousConfigSettingLO.START_CRON }[type];
  const next = cron ? Schedule.next(cron, now) : now;
  return next - now <= (CorpsNoticeConfigLO.get(type)?.startBeforeTime ?? 0) * 1000 ? next : now;
}

/** Calls the guild. Everybody but the officer sees it on their main scene. */
export function callTo(guild: Guild, type: string, officerId: string, startTime = guild.company.world.now()): void {
  guild.company.push(Idx.MODULE, Idx.PUSH_NOTICE, { type, startTime }, officerId);
}

/** The members who want help with their treasure boxes: always some of the cast. */
function requestsOf(player: Player, { assisted }: Business): AssistRequest[] {
  return ownGuild(player)
    .company.seats.filter(({ id }) => castMember(id))
    .slice(0, 5)
    .map(({ id }, index) => ({
      playerBaseVo: { id, name: castMember(id)?.name ?? '' },
      treasureBoxLv: 3 + index,
      assistIds: hasId(assisted, id) ? [player.id] : [],
    }));
}
