import type {
  EscortCommands,
  EscortInfo,
  Robbery,
  RobberyRecord,
  SilverCart,
  WorldEvent,
} from '#features/escort/records';
import type { Id } from '#framework/requests/Commands';
import { dayStartOf } from '#framework/time/midnights';
import { EscortModuleIdx as Idx } from '#net/protocol/EscortModuleIdx';
import { EscortGlobalSettingLO as Setting } from '#tables/escort/EscortGlobalSettingLO';
import { battleReport, hasAttackerWon } from '../battles/battleReport';
import { playerFighter } from '../battles/playerFighter';
import type { CastMember } from '../cast/CastMember';
import { CAST, castMember, castNear } from '../cast/cast';
import { seeCast } from '../cast/presence';
import { cartOf, cartsAt, newsBetween, robberyOf, startOf, startsBetween } from '../escort/trips';
import { anyByWeight } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { type Amount, amountsOf } from '../game/records';
import { HOUR_MS, MINUTE_MS, nextHour } from '../game/WorldClock';
import { guildOf } from '../guild/guilds';
import { CARTS } from '../tables/escort/carts';
import { baseVoOf } from './player';

/** Loads are larger in the evening. */
const DOUBLE_HOURS = { from: 19, to: 22 };
/**
 * How long carts set out for a player who looks at the map, and how often that is renewed while they play. It lasts
 * for a day: at midnight an open map asks anew.
 */
const WATCH_MS = 30 * MINUTE_MS;
const MOST_WATCHES = 48;
/** How long the cast's adventures on the road are told. */
const NEWS_MS = 20 * MINUTE_MS;
const TOP_QUALITY = 6;

interface Escort {
  escortTimes: number;
  robTimes: number;
  /** The quality of the cart that is being prepared. */
  quality: number;
  cart: SilverCart | undefined;
  /** Robberies of the player's carts. */
  records: RobberyRecord[];
  /** The carts that the player has robbed, by owner and start. */
  robbed: string[];
  /** What the player had a part in. */
  events: WorldEvent[];
  watchedUntil: number;
  lastId: number;
}

const cartKey = ({ playerBaseVo, createTime }: SilverCart) => `${playerBaseVo.id} ${createTime}`;

function doubleTimes(player: Player): Pick<EscortInfo, 'doubleStartTime' | 'doubleEndTime'> {
  const doubleEndTime = nextHour(player.world.now(), DOUBLE_HOURS.to);
  return { doubleStartTime: doubleEndTime - (DOUBLE_HOURS.to - DOUBLE_HOURS.from) * HOUR_MS, doubleEndTime };
}

/** The carts that the player may still rob. */
function othersCarts(state: Escort, player: Player): SilverCart[] {
  return cartsAt(player.world.now())
    .filter((cart) => !state.robbed.includes(cartKey(cart)))
    .map((cart) => ofGuild(cart, player));
}

function ofGuild(cart: SilverCart, { world }: Player): SilverCart {
  const { id } = cart.playerBaseVo;
  seeCast(world, id, cart.createTime);
  return { ...cart, cropName: guildOf({ id, world })?.vo.name };
}

/** An event of the roads: whoever of the cast did it was in the game at that time. */
function told(event: WorldEvent, { world }: Player): WorldEvent {
  seeCast(world, 'robId' in event ? event.robId : event.id, event.time);
  return event;
}

function shared(rewards: readonly Amount[] | null | undefined, ratio: number): Amount[] {
  return (rewards ?? [])
    .map(({ type, code, amount }) => ({ type, code, amount: Math.floor(amount * ratio) }))
    .filter(({ amount }) => amount > 0);
}

function happened(state: Escort, event: WorldEvent, player: Player): void {
  state.events.push(event);
  player.push(Idx.MODULE, Idx.PUSH_ESCORT_EVENT, told(event, player));
}

/** Somebody attacks the player's cart, and takes a share of the load if they win. */
function attack(state: Escort, robber: CastMember, isWin: boolean, player: Player): void {
  const { cart } = state;
  if (!cart) return;
  const loot = isWin ? shared(cart.rewards as Amount[], Setting.ROB_WIN_REWARDRADIO ?? 0) : [];
  cart.robPlayerBaseVos?.push({ playerBaseVo: robber.baseVo, robSuccess: isWin });
  happened(state, { ...robberyOf(cart, robber, isWin), time: player.world.now() }, player);
  if (!isWin) return;
  const left = (cart.rewards ?? []).map((each) => {
    const taken = loot.find(({ type, code }) => type === each.type && code === each.code)?.amount ?? 0;
    return { ...each, amount: each.amount - taken };
  });
  cart.rewards = left;
  const record = robbery(state, robber, cart.quality, loot, player);
  player.push(Idx.MODULE, Idx.PUSH_BEROBED, { ...record, reward: left } satisfies Robbery);
}

function robbery(state: Escort, robber: CastMember, quality: number, loot: Amount[], player: Player): RobberyRecord {
  const { id, name } = robber;
  const record = {
    reportId: ++state.lastId,
    timestamp: player.world.now(),
    playerVo: { id, name },
    quality,
    botReward: loot,
  };
  state.records.push(record);
  return record;
}

/** Robbers come at a third and at two thirds of the way. The first has a cart on the road himself. */
function awaitRobbers(state: Escort, cart: SilverCart, player: Player): void {
  const { world } = player;
  const way = cart.endTime - cart.createTime;
  const [first, second] = castNear(baseVoOf(player).level, 12).filter(({ place }) => place % 2 === 0);
  const carrier = castMember(othersCarts(state, player).at(-1)?.playerBaseVo.id ?? 0);
  for (const [robber, share, isWin] of [
    [carrier ?? first, 1 / 3, true],
    [second, 2 / 3, false],
  ] as const) {
    world.at(cart.createTime + way * share, () => {
      if (robber && state.cart === cart) attack(state, robber, isWin, player);
    });
  }
}

/** Others' carts set out while the player looks at the map, or does something on it. */
function watch(state: Escort, player: Player, watchesLeft = MOST_WATCHES): void {
  const { world } = player;
  const from = Math.max(world.now(), state.watchedUntil);
  const until = world.now() + WATCH_MS;
  state.watchedUntil = until;
  world.at(until, () => {
    if (state.watchedUntil === until && player.line && watchesLeft > 1) watch(state, player, watchesLeft - 1);
  });
  for (const cart of startsBetween(from, state.watchedUntil)) {
    world.at(cart.createTime, () => player.push(Idx.MODULE, Idx.PUSH_ADDNEWSILVERCART, ofGuild(cart, player)));
  }
  for (const event of newsBetween(from, state.watchedUntil)) {
    world.at(event.time, () => player.push(Idx.MODULE, Idx.PUSH_ESCORT_EVENT, told(event, player)));
  }
}

function fight(state: Escort, targetId: Id, player: Player) {
  watch(state, player);
  const cart = othersCarts(state, player).find(({ playerBaseVo }) => playerBaseVo.id === targetId);
  const member = castMember(targetId);
  if (!cart || !member) return refuse('镖车已经离去');
  if (state.robTimes <= 0) refuse('今日拦截次数达到上限');
  state.robTimes--;
  const report = battleReport(player.world, {
    type: 'ESCORT',
    attacker: playerFighter(player),
    defender: member.fighter(),
  });
  const isWin = hasAttackerWon(report);
  if (isWin) state.robbed.push(cartKey(cart));
  const { id, name } = player;
  const { beRobId, beRobName, quality } = robberyOf(cart, member, isWin);
  const time = player.world.now();
  happened(state, { time, quality, robId: id, robName: name, beRobId, beRobName, success: isWin }, player);
  const loot = isWin ? shared(cart.rewards as Amount[], Setting.ROB_WIN_REWARDRADIO ?? 0) : [];
  return { robTimes: state.robTimes, battleReport: report, rewardResult: player.give(loot) };
}

function improve(state: Escort, quality: number, price: Parameters<Player['take']>[0], player: Player) {
  if (state.cart) refuse('已有押镖货船, 不可刷新品质');
  const costs = player.take(price);
  state.quality = quality;
  return { quality, costs };
}

const newQuality = () => anyByWeight([2, 3, 4, 5], (quality) => 6 - quality);

export default feature<Escort, EscortCommands>({
  module: Idx.MODULE,
  state(player) {
    // When the double hours end, those of the next evening are known.
    player.world.daily(DOUBLE_HOURS.to, () => {
      player.push(Idx.MODULE, Idx.PUSH_DOUBLE_TIME_CHANGE, doubleTimes(player));
    });
    return {
      escortTimes: 3,
      robTimes: 5,
      quality: 2,
      cart: undefined,
      records: [],
      robbed: [],
      events: [],
      watchedUntil: 0,
      lastId: 0,
    };
  },
  loginData: () => undefined,
  stages: {
    /** Robbed by somebody with a cart on the road, and by somebody without. */
    veteran(state, player) {
      state.quality = 3;
      const carts = othersCarts(state, player).sort((a, b) => b.endTime - a.endTime);
      const out = castMember(carts[0]?.playerBaseVo.id ?? 0);
      const home = CAST.find(({ id }) => carts.every(({ playerBaseVo }) => playerBaseVo.id !== id));
      const lastEvening = dayStartOf(player.world.now()) - 2 * HOUR_MS;
      for (const robber of [home, out]) {
        // The robberies are of last evening, as today the player has sent no cart yet.
        if (robber) robbery(state, robber, 4, shared(amountsOf(CARTS[2].load), 0.3), player).timestamp = lastEvening;
      }
    },
    cartArrived(state, player) {
      const time = player.world.now() - HOUR_MS;
      state.cart = { ...cartOf(4, time), playerBaseVo: baseVoOf(player) };
      state.escortTimes--;
    },
    noEscorts(state) {
      state.escortTimes = state.robTimes = 0;
    },
  },
  newDay(state) {
    state.escortTimes = Setting.INIT_ESCORT_COUNT ?? 0;
    state.robTimes = Setting.INIT_ROB_COUNT ?? 0;
  },
  answers: {
    [Idx.COMMAND_GETINFO](state, _args, player) {
      const { escortTimes, robTimes, cart, records } = state;
      const list = [...othersCarts(state, player), ...(cart ? [cart] : [])];
      return { flag: 1, ...doubleTimes(player), escortTimes, robTimes, list, reportVo: { list: records } };
    },
    [Idx.COMMAND_CAR_INFO](state, _args, player) {
      watch(state, player);
      const rewards = Object.fromEntries(CARTS.map((cart) => [cart.quality, amountsOf(cart.load)]));
      return { quality: state.quality, rewards };
    },
    [Idx.COMMAND_LEVELUPQUALITY](state, _args, player) {
      const kind = CARTS.find(({ quality }) => quality === state.quality);
      if (state.quality >= TOP_QUALITY || !kind) return refuse('当前镖船已达到最高品质');
      return improve(state, Math.max(state.quality + 1, newQuality()), kind.price, player);
    },
    [Idx.COMMAND_ONE_KEY_ORANGE](state, _args, player) {
      const quality = Setting.RED_QUALITY ?? 0;
      if (state.quality >= quality) refuse('当前品质已达一键刷新品质');
      return improve(state, quality, Setting.ONE_KEY_ORANGE_COST, player);
    },
    [Idx.COMMAND_ESCORT](state, _args, player) {
      if (state.cart || state.escortTimes <= 0) refuse('押镖次数不足,无法护送');
      const now = player.world.now();
      const { doubleStartTime } = doubleTimes(player);
      const cart = ofGuild({ ...cartOf(state.quality, now), playerBaseVo: baseVoOf(player) }, player);
      if (now > doubleStartTime) cart.rewards = shared(cart.rewards as Amount[], Setting.DOUBLE_REWARD_RADIO ?? 1);
      state.cart = cart;
      state.escortTimes--;
      state.quality = newQuality();
      happened(state, startOf(cart), player);
      awaitRobbers(state, cart, player);
      player.tell('ESCORT');
      return { leftEscortTimes: state.escortTimes, silverCartVo: cart };
    },
    [Idx.COMMAND_DRAW_REWARD](state, { speed }, player) {
      const { cart } = state;
      if (!cart) return refuse(ErrorCode.NOT_FOUND);
      const isUnderWay = cart.endTime > player.world.now();
      if (isUnderWay && !speed) refuse('镖车还在路上');
      const costs = isUnderWay ? player.take(Setting.SPEED_COST) : [];
      state.cart = undefined;
      return { rewards: player.give(cart.rewards as Amount[]), costs };
    },
    [Idx.COMMAND_ROB]: (state, { target }, player) => fight(state, target, player),
    [Idx.COMMAND_REVENGE](state, { reportId }, player) {
      const record = state.records.find((each) => each.reportId === reportId) ?? refuse(ErrorCode.NOT_FOUND);
      const result = fight(state, record.playerVo.id, player);
      const removeReport = hasAttackerWon(result.battleReport);
      if (removeReport) state.records.splice(state.records.indexOf(record), 1);
      return { ...result, removeReport };
    },
    [Idx.VIEW_EVENT](state, _args, player) {
      watch(state, player);
      const now = player.world.now();
      const all = [...newsBetween(now - NEWS_MS, now), ...state.events].sort((a, b) => a.time - b.time);
      return all.slice(-(Setting.MAX_EVENT_SIZE ?? 0)).map((event) => told(event, player));
    },
    [Idx.COMMAND_OTHER_CAR_INFO]: (state, { target }, player) =>
      othersCarts(state, player).find(({ playerBaseVo }) => playerBaseVo.id === target) ?? null,
  },
});
