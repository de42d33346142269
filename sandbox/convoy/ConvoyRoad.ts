import { CONVOY_LAND } from '#features/convoy/convoyLand';
import type {
  GuardCorpsGoodsRecord,
  GuardGoodsEventRecord,
  GuardGoodsInfo,
  GuildMember,
} from '#features/convoy/records';
import type { Id } from '#framework/requests/Commands';
import { GuardModuleIdx as Idx } from '#net/protocol/GuardModuleIdx';
import { GuardConfigValueLO } from '#tables/convoy/GuardConfigValueLO';
import { GuardGoodsConfigLO } from '#tables/convoy/GuardGoodsConfigLO';
import { Brush } from '../art/Brush';
import { CAST, castMember } from '../cast/cast';
import type { GameWorld } from '../game/GameWorld';
import { HOUR_MS, MINUTE_MS } from '../game/WorldClock';
import type { Guild } from '../guild/Guild';
import { guildsOf } from '../guild/guilds';
import { personOf } from '../guild/personOf';
import { type Departure, departuresBetween, freeWay } from '../maps/roads/timetable';
import { BODYGUARDS, GOODS } from '../tables/convoy/convoys';
import { strikeAs } from './raids';

/** No cart is on the road for longer. */
const LONGEST_MS = 20 * MINUTE_MS;
/** One in this many carts belongs to no guild. */
const SYSTEM_EVERY = 4;
/** The cast's carts have ids above those of all carts that real guilds send. */
const FIRST_ID = 1_000_000_000;
/** How often each former cart of a guild was struck; the last one has not been gone for long. */
const PAST_BLOWS = [0, 1, 9, 2] as const;
/** How long carts set out for those who look at the road, and how often that is renewed while anybody plays. */
const WATCH_MS = 30 * MINUTE_MS;
const MOST_WATCHES = 48;

/** A cart with those who stand beside it. */
export interface RoadCart {
  info: GuardGoodsInfo;
  /** By their ids: a kind of hired guard, or a member. */
  guards: Map<string, number>;
  members: Map<string, GuildMember>;
  /** Attacks, the latest first. */
  events: GuardGoodsEventRecord[];
}

/** What a guild has done this season. */
export interface GuildConvoys {
  attackTimes: number;
  quality: number;
  times: number;
  /** The midnight of the day on which a chief of the cast has last sent a cart. */
  sentOn: number;
  summonTime: number;
  buyBodyguardTimes: number;
  /** The latest first; that one may still be on the road. */
  carts: RoadCart[];
  insurances: Record<Id, number>;
}

/** The convoys' road, which all players of the world share. */
export class ConvoyRoad {
  private readonly guilds = new Map<Guild, GuildConvoys>();
  /** The cast's carts by their ids. They are made when somebody looks, and kept while they are on the road. */
  private readonly carts = new Map<string, RoadCart>();
  private lastId = 0;
  private watchedUntil = 0;
  private hasBegunAnew = false;

  constructor(private readonly world: GameWorld) {}

  of(guild: Guild): GuildConvoys {
    let convoys = this.guilds.get(guild);
    if (!convoys) {
      const counts = { attackTimes: 0, times: 0, sentOn: 0, quality: 2, summonTime: 0, buyBodyguardTimes: 0 };
      convoys = { ...counts, carts: [], insurances: {} };
      this.guilds.set(guild, convoys);
      if (guild.hasPast && !this.hasBegunAnew) this.tellThePast(guild, convoys);
    }
    return convoys;
  }

  /** A new season begins, in which the guilds' earlier deeds no longer count. */
  beginSeason(): void {
    this.guilds.clear();
    this.hasBegunAnew = true;
  }

  get all(): RoadCart[] {
    const now = this.world.now();
    const guilds = guildsOf(this.world).filter(({ company }) => company.players.length === 0);
    const trips = departuresBetween(CONVOY_LAND, now - LONGEST_MS, now, legMs()).map((trip) =>
      this.cartOf(trip, guilds),
    );
    const own = [...this.guilds.values()].flatMap(({ carts }) => carts);
    return [...trips, ...own].filter(({ info }) => info.endTime > now && info.curHp > 0);
  }

  find(id: Id): RoadCart | undefined {
    return this.all.find(({ info }) => `${info.id}` === `${id}`);
  }

  /** A player who looks at the road hears of the carts that set out later. */
  watch(watchesLeft = MOST_WATCHES): void {
    const { world } = this;
    const from = Math.max(world.now(), this.watchedUntil);
    const until = world.now() + WATCH_MS;
    this.watchedUntil = until;
    world.at(until, () => {
      const isSeen = this.watchedUntil === until && world.lines.size > 0;
      if (isSeen && watchesLeft > 1) this.watch(watchesLeft - 1);
    });
    for (const { id, time } of departuresBetween(CONVOY_LAND, from, this.watchedUntil, legMs())) {
      world.at(time, () => {
        const cart = this.find(FIRST_ID + id);
        if (cart) this.tell(cart);
      });
    }
  }

  /** Tells everybody how a cart is now, except the player who hears it with an answer. */
  tell({ info }: RoadCart, exceptId?: Id): void {
    for (const player of this.world.allPlayers())
      if (player.id !== exceptId) player.push(Idx.MODULE, Idx.PUSH_GUARD_GOODS_INFO_VO, info);
  }

  send(guild: Guild, quality = this.of(guild).quality): RoadCart {
    const convoys = this.of(guild);
    const now = this.world.now();
    const { waypoints = 1 } = GOODS.find((goods) => goods.quality === quality) ?? {};
    const way = freeWay(CONVOY_LAND, waypoints, now, legMs());
    const cart = this.load(`${++this.lastId}`, quality, now, way, guild);
    convoys.carts.unshift(cart);
    convoys.times++;
    return cart;
  }

  /** Makes up earlier carts of the guild; by the end nobody stood beside them any more. */
  private tellThePast(guild: Guild, convoys: GuildConvoys): void {
    const rivals = CAST.filter(({ id }) => !guild.company.seatOf(id));
    for (const [index, blows] of PAST_BLOWS.entries()) {
      // Only the lowest grade can be lost altogether.
      const cart = this.send(guild, blows > 2 ? 1 : convoys.quality);
      cart.info.endTime = this.world.now() - (PAST_BLOWS.length - index) * HOUR_MS;
      for (const raider of rivals.slice(0, blows)) strikeAs(raider, cart);
    }
    convoys.attackTimes = 24;
  }

  /** Where the cast's carts go follows from the time alone; what is done to one stays. */
  private cartOf({ id: turn, path, time }: Departure, guilds: readonly Guild[]): RoadCart {
    const id = `${FIRST_ID + turn}`;
    let cart = this.carts.get(id);
    if (!cart) {
      const brush = new Brush(id);
      const guild = turn % SYSTEM_EVERY ? guilds[turn % guilds.length] : undefined;
      const { quality } = brush.pick(GOODS.filter(({ waypoints }) => waypoints === path.length - 1));
      cart = this.load(id, quality, time, path, guild);
      for (let i = Math.floor(brush.between(0, 3)); i > 0; i--) cart.guards.set(`${i}`, brush.pick(BODYGUARDS).id);
      const escorts = (guild?.company.seats ?? []).slice(0, Math.floor(brush.between(0, 4)));
      for (const seat of escorts) cart.members.set(seat.id, memberOf(this.world, seat.id));
      this.carts.set(id, cart);
      for (const [key, { info }] of this.carts) if (info.endTime < time - LONGEST_MS) this.carts.delete(key);
    }
    return cart;
  }

  private load(id: string, quality: number, start: number, path: number[], guild: Guild | undefined): RoadCart {
    const maxHp = GuardGoodsConfigLO.get(quality)?.hp ?? 1;
    const { icon = 0, backgroundId = 0, colorId = 0, name = '' } = guild?.vo ?? {};
    const guards: RoadCart['guards'] = new Map();
    const members: RoadCart['members'] = new Map();
    const info: GuardGoodsInfo = {
      id,
      corpsId: guild?.vo.id ?? 0,
      baseId: quality,
      corpsIconInfo: { icon, backgroundId, colorId, name },
      path,
      get playerGuardSize() {
        return members.size;
      },
      get monsterSize() {
        return guards.size;
      },
      curHp: maxHp,
      maxHp,
      insurancePer: 0,
      endTime: start + (path.length - 1) * legMs(),
    };
    return { info, guards, members, events: [] };
  }
}

export function recordOf({ info }: RoadCart): GuardCorpsGoodsRecord {
  const { id: goodsId, baseId, path, curHp, endTime } = info;
  return { goodsId, baseId, path, curHp, endTime };
}

const legMs = () => (GuardConfigValueLO.DEUCE_MINUTE ?? 1) * MINUTE_MS;

export function roadOf(world: GameWorld): ConvoyRoad {
  return world.shared(newRoad);
}

const newRoad = (world: GameWorld) => new ConvoyRoad(world);

export function memberOf(world: GameWorld, id: string): GuildMember {
  const member = castMember(id);
  if (member) return member.baseVo;
  const { name, fight: score, icon, iconOutline: iconOutLine } = personOf(world, id);
  return { id, name, score, icon, iconOutLine };
}
