import { bodyguardName } from '#features/convoy/convoyTexts';
import type {
  GuardActivityVo,
  GuardBattleRecord,
  GuardCommands,
  GuardGoodsEventRecord,
  GuardViewGoodsInfo,
  GuildMember,
} from '#features/convoy/records';
import { SILENCED } from '#features/convoy/view/GuardActivityStateWin';
import { RankType } from '#features/ranking/RankType';
import type { Id } from '#framework/requests/Commands';
import { dayStartOf } from '#framework/time/midnights';
import { GuardModuleIdx as Idx } from '#net/protocol/GuardModuleIdx';
import { GuardBodyguardConfigLO } from '#tables/convoy/GuardBodyguardConfigLO';
import { GuardConfigValueLO as Value } from '#tables/convoy/GuardConfigValueLO';
import { GuardCorpsAchieveConfigLO } from '#tables/convoy/GuardCorpsAchieveConfigLO';
import { GuardGoodsConfigLO } from '#tables/convoy/GuardGoodsConfigLO';
import { GuardInsuranceConfigLO } from '#tables/convoy/GuardInsuranceConfigLO';
import { GuardPlayerAchieveConfigLO } from '#tables/convoy/GuardPlayerAchieveConfigLO';
import { battleReport, hasAttackerWon } from '../battles/battleReport';
import { disguised, type Fighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { CAST, castMember } from '../cast/cast';
import { memberOf, type RoadCart, recordOf, roadOf } from '../convoy/ConvoyRoad';
import { tellOfKills } from '../convoy/killNotices';
import { pastDuels } from '../convoy/pastFights';
import { awaitRaids, captainOf, prizeOf, rivalsOf, strike, strikeAs } from '../convoy/raids';
import { loadOf, payConvoys, payPlaces } from '../convoy/seasonRewards';
import { SEASON_DAYS, Seasons, seasonFrom } from '../convoy/seasons';
import { anyByWeight } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { DAY_MS } from '../game/WorldClock';
import type { Guild } from '../guild/Guild';
import { guildOf, guildsOf, sumInGuild } from '../guild/guilds';
import { defineRanking } from '../ranking/boards';
import { shareSince } from '../ranking/shareSince';
import { markGreeted } from './clientData';
import { mailUnclaimed } from './mail';
import { baseVoOf } from './player';

const MERIT = { win: 10, loss: 2, blow: 15, defence: 5 };
const TOP_QUALITY = 5;
/** How long after a member has come to the road a chief of the cast sends the day's cart. */
const SEND_MS = 10_000;

interface Convoy {
  /** A season for this player alone, in place of that of the whole world. */
  season: GuardActivityVo | null | undefined;
  /** The guild is among the best. */
  isQualified: boolean;
  score: number;
  attackTimes: number;
  playerAchieveIds: number[];
  corpsAchieveIds: number[];
  guardGoodsIds: Id[];
  drawGoodsId: Id[];
  battles: GuardBattleRecord[];
}

const newcomer = (): Convoy => ({
  season: undefined,
  isQualified: true,
  score: 0,
  attackTimes: 0,
  playerAchieveIds: [],
  corpsAchieveIds: [],
  guardGoodsIds: [],
  drawGoodsId: [],
  battles: [],
});

const newSeasons = (world: GameWorld) =>
  new Seasons(world, {
    onEnd(player) {
      const state = player.stateOf(convoy);
      if (state.score > 0) payPlaces(player);
      payConvoys(player, state);
      payAchievements(player, state);
    },
    onBegin: (player) => void Object.assign(player.stateOf(convoy), newcomer()),
  });

/** Pays the achievements for the attacks of the player and of the guild. */
function payAchievements(player: Player, { attackTimes, playerAchieveIds, corpsAchieveIds }: Convoy): void {
  const guild = guildOf(player);
  const due = (
    rows: typeof GuardPlayerAchieveConfigLO | typeof GuardCorpsAchieveConfigLO,
    drawn: number[],
    reached = 0,
  ) => {
    const left = rows.getAll().filter(({ id }) => id <= reached && !drawn.includes(id));
    drawn.push(...left.map(({ id }) => id));
    return left;
  };
  const own = due(GuardPlayerAchieveConfigLO, playerAchieveIds, attackTimes);
  const common = due(GuardCorpsAchieveConfigLO, corpsAchieveIds, guild && roadOf(player.world).of(guild).attackTimes);
  mailUnclaimed(player, '押镖战功奖励', [...own, ...common]);
}

const ownGuild = (player: Player): Guild => guildOf(player) ?? refuse('加入帮派后才可参与活动');
const cartOf = (goodsId: Id, player: Player): RoadCart =>
  roadOf(player.world).find(goodsId) ?? refuse(ErrorCode.CONVOY_GONE);

function viewOf({ info, guards, members }: RoadCart): GuardViewGoodsInfo {
  const { curHp, insurancePer, corpsId, corpsIconInfo } = info;
  const monsterInfos = Object.fromEntries(
    [...guards].map(([key, id]) => [key, { id, playerBaseVo: { ...captainOf(id).baseVo, id: -id } }]),
  );
  return {
    curHp,
    insurancePer,
    corpsId,
    corpsName: corpsIconInfo?.name,
    monsterInfos,
    playerInfos: Object.fromEntries(members),
  };
}

/** The player with the fight power of now, which a record goes on telling. */
const asOfNow = (player: Player): GuildMember => ({ ...baseVoOf(player) });

/** Keeps an attack of the player on a cart, or with `battle` on a member beside it. */
function remember(
  cart: RoadCart,
  event: Omit<GuardGoodsEventRecord, 'attackerInfo'>,
  player: Player,
  battle?: GuardBattleRecord,
): void {
  cart.events.unshift({ ...event, attackerInfo: asOfNow(player) });
  const owner = guildsOf(player.world).find(({ vo }) => vo.id === cart.info.corpsId);
  if (owner && battle) tellDefender(owner, battle);
  roadOf(player.world).tell(cart);
}

function countAttack(state: Convoy, player: Player): void {
  state.attackTimes++;
  const guild = ownGuild(player);
  const convoys = roadOf(player.world).of(guild);
  convoys.attackTimes++;
  guild.company.push(Idx.MODULE, Idx.PUSH_CORPS_INFO, { attackTimes: convoys.attackTimes });
}

/** Tells a member that a rival has fought them beside the guild's cart. */
function tellDefender(guild: Guild, battle: GuardBattleRecord): void {
  const defender = guild.company.players.find(({ id }) => id === battle.defender.id);
  if (!defender) return;
  const state = defender.stateOf(convoy);
  state.battles.unshift(battle);
  if (battle.win) {
    defender.push(Idx.MODULE, Idx.PUSH_PLAYER_BE_DEFEAT, null);
    return;
  }
  state.score += MERIT.defence;
  defender.push(Idx.MODULE, Idx.PUSH_PLAYER_DEFEND, MERIT.defence);
}

function claim(
  rows: readonly { id: number; rewards?: Parameters<Player['give']>[0] }[],
  ids: number[],
  drawn: number[],
  reached: number,
  player: Player,
) {
  const due = rows.filter(({ id }) => ids.includes(id) && id <= reached && !drawn.includes(id));
  if (due.length === 0 || due.length < ids.length) refuse('暂无可领取的奖励');
  drawn.push(...ids);
  return due.flatMap(({ rewards }) => player.give(rewards));
}

const merit = (player: Player) => player.stateOf(convoy).score;

/** How much of a season's merit the cast has by now: it earns all of it on the first days of fights. */
const castMerit = (most: number, { world }: Player) =>
  Math.round(most * shareSince(world.shared(newSeasons).current.readyTime, world.now(), 2 * DAY_MS));

defineRanking(RankType.GUARD_PLAYER, { top: (_sub, player) => castMerit(900, player), own: merit });
defineRanking(RankType.GUARD_CORPS, {
  top: (_sub, player) => castMerit(9000, player),
  own: (player) => castMerit(guildOf(player)?.hasPast ? 4000 : 0, player) + sumInGuild(player, merit),
});

const convoy = feature<Convoy, GuardCommands>({
  module: Idx.MODULE,
  state: newcomer,
  loginData: ({ season }, { world }) => ({
    activityVo: season === undefined ? world.shared(newSeasons).current : season,
  }),
  stages: {
    veteran(state, player) {
      markGreeted(player, SILENCED);
      Object.assign(state, { score: 240, attackTimes: 7, playerAchieveIds: [1] });
      const guild = guildOf(player);
      if (!guild) return;
      const [latest, , , first] = roadOf(player.world).of(guild).carts;
      if (!latest || !first) return;
      state.guardGoodsIds = [first.info.id, latest.info.id];
      // Done later, when the other features have made the veteran strong.
      player.world.at(player.world.now(), () => {
        state.battles = pastDuels(player, guild, latest);
      });
    },
    /** The guild's cart has been attacked on its way. */
    convoyUnderWay: (_state, player) => void sendBefore(player),
    convoyEscort(state, player) {
      const cart = sendBefore(player);
      if (cart) join(state, cart, player);
    },
    convoyUnqualified(state) {
      state.isQualified = false;
    },
    convoySignUp(state, { world }) {
      state.season = seasonFrom(world.now() - DAY_MS / 2, 9);
    },
    convoyTruce(state, { world }) {
      state.season = seasonFrom(world.now() - (SEASON_DAYS.reward + 0.5) * DAY_MS, 9);
    },
    convoyOver(state) {
      state.season = null;
    },
  },
  hears(state, { what }, player) {
    if (what !== 'CORPS_PARTING') return;
    payConvoys(player, state);
    payAchievements(player, state);
  },
  answers: {
    [Idx.GET_MODULE_INFO](state, _args, player) {
      const guild = ownGuild(player);
      const { carts, insurances, sentOn: _sentOn, ...counts } = roadOf(player.world).of(guild);
      return {
        corpsInfo: {
          qualification: state.isQualified,
          goodsInfo: carts[0]?.info,
          ...counts,
          playerGuardTimes: state.guardGoodsIds.length,
        },
        score: state.score,
        attackTimes: state.attackTimes,
        streakTimes: 0,
        playerAchieveIds: state.playerAchieveIds,
        corpsAchieveIds: state.corpsAchieveIds,
        guardGoodsIds: state.guardGoodsIds,
        drawGoodsId: state.drawGoodsId,
        buyInsuranceTimes: insurances,
        buyVitalityTimes: 0,
      };
    },
    [Idx.REFRESH](_state, _args, player) {
      const guild = ownGuild(player);
      const convoys = roadOf(player.world).of(guild);
      if (convoys.quality >= TOP_QUALITY) refuse('当前镖车已达到最高品质');
      if (convoys.times >= (Value.GUARD_MAX_TIMES ?? 0)) refuse('已无押运次数');
      const costs = player.take(Value.REFRESH_COST);
      convoys.quality = Math.max(
        convoys.quality + 1,
        anyByWeight([2, 3, 4, 5], (quality) => 6 - quality),
      );
      guild.company.push(Idx.MODULE, Idx.PUSH_REFRESH_QUALITY, convoys.quality, player.id);
      return { quality: convoys.quality, costs };
    },
    [Idx.START_CONVOY](state, _args, player) {
      const guild = ownGuild(player);
      const road = roadOf(player.world);
      road.watch();
      const { carts, times } = road.of(guild);
      const [cart] = carts;
      if (cart && road.find(cart.info.id)) refuse('同时只能押运一趟镖');
      if (times >= (Value.GUARD_MAX_TIMES ?? 0)) refuse('已无押运次数');
      const sent = setOut(guild, player);
      join(state, sent, player);
      road.tell(sent, player.id);
      return { goodsInfo: sent.info };
    },
    [Idx.BUY_BODYGUARD](_state, { bodyguardId }, player) {
      const row = GuardBodyguardConfigLO.get(bodyguardId) ?? refuse(ErrorCode.NOT_FOUND);
      const guild = ownGuild(player);
      const convoys = roadOf(player.world).of(guild);
      const cart = cartOf(convoys.carts[0]?.info.id ?? 0, player);
      if (cart.guards.size >= (GuardGoodsConfigLO.get(cart.info.baseId)?.bodyguardSize ?? 0)) refuse('护卫已达上限');
      const costs = player.take(row.costItems);
      cart.guards.set(`${++convoys.buyBodyguardTimes}`, bodyguardId);
      guild.company.push(Idx.MODULE, Idx.PUSH_BUY_BODYGUARD, null, player.id);
      return { rewardResult: player.give(row.rewards), costs };
    },
    [Idx.BUY_INSURANCE](_state, { insuranceId, goodsId }, player) {
      const row = GuardInsuranceConfigLO.get(insuranceId) ?? refuse(ErrorCode.NOT_FOUND);
      const guild = ownGuild(player);
      const { insurances } = roadOf(player.world).of(guild);
      const { info } = cartOf(goodsId, player);
      const goods = GuardGoodsConfigLO.get(info.baseId);
      const bought = insurances[info.id] ?? 0;
      const most = (goods?.maxPer ?? 0) - ((goods?.lowHp ?? 0) / info.maxHp) * 100;
      if (bought >= (goods?.buyInsuranceTimes ?? 0) || info.insurancePer >= most) refuse('保险已达上限');
      const costs = player.take(row.costItems);
      insurances[info.id] = bought + 1;
      guild.company.push(Idx.MODULE, Idx.PUSH_BUY_INSURANCE, insuranceId);
      info.insurancePer = Math.min(most, info.insurancePer + row.per);
      return { rewardResults: player.give(row.rewards), costs };
    },
    [Idx.START_GUARD](state, { goodsId }, player) {
      const cart = cartOf(goodsId, player);
      if (state.guardGoodsIds.includes(cart.info.id)) refuse('已在护送此镖');
      if (cart.members.size >= (GuardGoodsConfigLO.get(cart.info.baseId)?.playerGuardSize ?? 0))
        refuse('护送镖师已达上限');
      join(state, cart, player);
      // The player's own client learns of it from the answer.
      roadOf(player.world).tell(cart, player.id);
      return player.give(GuardGoodsConfigLO.get(cart.info.baseId)?.escortRewards);
    },
    /** Some of the cast answer the call for escorts. */
    [Idx.SUMMON_GUARD](_state, _args, player) {
      const guild = ownGuild(player);
      const convoys = roadOf(player.world).of(guild);
      const [cart] = convoys.carts;
      convoys.summonTime = player.world.now();
      guild.company.push(Idx.MODULE, Idx.PUSH_SUMMON_GUARD, null, player.id);
      const fellows = guild.company.seats.filter(({ id }) => castMember(id)).slice(0, 3);
      for (const [index, { id }] of cart ? fellows.entries() : []) {
        guild.company.soon((index + 1) * 4000, id, () => {
          if (!cart || cart !== convoys.carts[0]) return;
          cart.members.set(id, memberOf(player.world, id));
          roadOf(player.world).tell(cart);
        });
      }
      return bare(0);
    },
    [Idx.VIEW_GOODS_INFO]: (_state, { goodsId }, player) => viewOf(cartOf(goodsId, player)),
    [Idx.GET_ALL_GUARD_INFO](_state, _args, player) {
      const { world } = player;
      tellOfKills(world);
      sendSoon(player);
      roadOf(world).watch();
      return roadOf(world).all.map(({ info }) => info);
    },
    [Idx.ROB_CONVOY](state, { goodsId, bobyguardId }, player) {
      const cart = cartOf(goodsId, player);
      const key = `${bobyguardId}`;
      const guardBodyId = cart.guards.get(key);
      const defender = guardBodyId === undefined ? cart.members.get(key) : captainOf(guardBodyId).baseVo;
      if (!defender) return refuse('该防守成员已被击败');
      const costs = player.take(Value.CHALLENGE_COST);
      const report = battleReport(player.world, {
        type: 'GUARD',
        attacker: playerFighter(player),
        defender: guardBodyId === undefined ? memberFighter(key, player) : hired(guardBodyId),
      });
      const win = hasAttackerWon(report);
      if (win) {
        cart.guards.delete(key);
        cart.members.delete(key);
      }
      const battle = { attacker: asOfNow(player), defender, win, guardBodyId: guardBodyId ?? 0 };
      state.battles.unshift(battle);
      const defenderInfo = guardBodyId === undefined ? { name: defender.name } : null;
      countAttack(state, player);
      remember(cart, { defenderInfo, attackWin: win, guardBodyId: guardBodyId ?? 0 }, player, battle);
      const addScore = win ? MERIT.win : MERIT.loss;
      state.score += addScore;
      return { addScore, id2Hp: {}, rewardResults: player.give(win ? '0_0_20000' : ''), battleReport: report, costs };
    },
    [Idx.SMASH_CAR](state, { goodsId }, player) {
      const cart = cartOf(goodsId, player);
      const { info } = cart;
      if (cart.guards.size + cart.members.size > 0) refuse('还有帮派防守成员未击败');
      if (prizeOf(cart) === 0) refuse('当前镖车已无法再进行拦截');
      const costs = player.take(Value.CHALLENGE_COST);
      const blow = strike(cart);
      const report = battleReport(player.world, {
        type: 'GUARD',
        attacker: playerFighter(player),
        // The cart's driver defends it when nobody else is left.
        defender: disguised((CAST.at(-1) ?? refuse(ErrorCode.NOT_FOUND)).fighter(), '车夫'),
      });
      remember(cart, blow, player);
      state.score += MERIT.blow;
      const rewardResult = player.give(blow.rewards);
      return { addScore: MERIT.blow, curHp: info.curHp, rewardResult, battleReports: report, costs };
    },
    [Idx.DRAW_GUARD_REWARD](state, { goodsIds }, player) {
      const records = roadOf(player.world).of(ownGuild(player)).carts.map(recordOf);
      const due = records.filter(({ goodsId }) => goodsIds.includes(goodsId) && !state.drawGoodsId.includes(goodsId));
      if (due.length === 0) refuse('暂无可领取的奖励');
      state.drawGoodsId.push(...due.map(({ goodsId }) => goodsId));
      return player.give(due.flatMap(loadOf));
    },
    [Idx.VIEW_GOODS_RECORD](_state, { goodsId }, player) {
      const { carts } = roadOf(player.world).of(ownGuild(player));
      return carts.filter(({ info }) => !goodsId || info.id === `${goodsId}`).flatMap(({ events }) => events);
    },
    [Idx.VIEW_SELF_RECORD]: ({ battles }) => battles,
    [Idx.VIEW_CORPS_GUARD_RECORD]: (_state, _args, player) =>
      roadOf(player.world).of(ownGuild(player)).carts.map(recordOf),
    [Idx.DRAW_PLAYER_ACHIEVE_REWARD]: ({ playerAchieveIds, attackTimes }, { configIds }, player) =>
      claim(GuardPlayerAchieveConfigLO.getAll(), configIds, playerAchieveIds, attackTimes, player),
    [Idx.DRAW_CORPS_ACHIEVE_REWARD](state, { configIds }, player) {
      const { attackTimes } = roadOf(player.world).of(ownGuild(player));
      return claim(GuardCorpsAchieveConfigLO.getAll(), configIds, state.corpsAchieveIds, attackTimes, player);
    },
  },
});
export default convoy;

function hired(guardBodyId: number): Fighter {
  const row = GuardBodyguardConfigLO.get(guardBodyId);
  return disguised(captainOf(guardBodyId).fighter(), bodyguardName(row?.quality ?? 0), row?.modleId);
}

function memberFighter(id: string, { world }: Player): Fighter {
  const player = world.allPlayers().find((each) => each.id === id);
  return player ? playerFighter(player) : (castMember(id) ?? refuse(ErrorCode.NOT_FOUND)).fighter();
}

/** The guild's next cart sets out, and rivals lie in wait for it. */
function setOut(guild: Guild, player: Player): RoadCart {
  const road = roadOf(player.world);
  const sent = road.send(guild);
  awaitRaids(sent, guild, player, (battle) => {
    if (battle) tellDefender(guild, battle);
    road.tell(sent);
  });
  return sent;
}

/** Only officers send carts: where all are of the cast, their chief sends one a day, which members can escort. */
function sendSoon(player: Player): void {
  const { world } = player;
  const guild = guildOf(player);
  const chief = guild?.seatOfJob('CHIEF');
  if (!guild || !chief || !castMember(chief.id)) return;
  const road = roadOf(world);
  const convoys = road.of(guild);
  const today = dayStartOf(world.now());
  const isLed = guild.company.players.some(({ id }) => guild.seatOf(id)?.job === 'VICE_CHIEF');
  if (isLed || convoys.sentOn === today || convoys.times >= (Value.GUARD_MAX_TIMES ?? 0)) return;
  convoys.sentOn = today;
  guild.company.soon(SEND_MS, chief.id, () => {
    const sent = setOut(guild, player);
    sent.members.set(chief.id, memberOf(world, chief.id));
    road.tell(sent);
  });
}

function join(state: Convoy, cart: RoadCart, player: Player): void {
  cart.members.set(player.id, memberOf(player.world, player.id));
  state.guardGoodsIds.push(cart.info.id);
}

function sendBefore(player: Player): RoadCart | undefined {
  const guild = guildOf(player);
  const cart = guild && roadOf(player.world).send(guild);
  if (!cart) return undefined;
  for (const raider of rivalsOf(guild, baseVoOf(player).level, 3)) strikeAs(raider, cart);
  cart.info.insurancePer = 15;
  return cart;
}
