import { ESCORT_LAND } from '#features/escort/map/escortLand';
import type { RobEvent, SilverCart, WorldEvent } from '#features/escort/records';
import { EscortGlobalSettingLO as Setting } from '#tables/escort/EscortGlobalSettingLO';
import { Brush } from '../art/Brush';
import type { CastMember } from '../cast/CastMember';
import { CAST } from '../cast/cast';
import { amountsOf } from '../game/records';
import { MINUTE_MS } from '../game/WorldClock';
import { type Departure, departuresBetween, freeWay } from '../maps/roads/timetable';
import { CARTS } from '../tables/escort/carts';

/** No cart is on the road for longer. */
const LONGEST_MS = 10 * MINUTE_MS;
/** Each of the cast sends a cart in their turn. */
const CARRIERS = CAST.slice(0, 48);

interface Trip {
  cart: SilverCart;
  /** The attack on the cart halfway, if there is one. */
  robbery: RobEvent | undefined;
}

/** The cart that a player sends now. */
export function cartOf(quality: number, createTime: number) {
  const { waypoints } = CARTS.find((each) => each.quality === quality) ?? CARTS[0];
  return loaded(quality, createTime, freeWay(ESCORT_LAND, waypoints, createTime, legMs()));
}

function loaded(quality: number, createTime: number, paths: number[]) {
  const { load } = CARTS.find((each) => each.quality === quality) ?? CARTS[0];
  const endTime = createTime + (paths.length - 1) * legMs();
  return { quality, createTime, endTime, paths, rewards: amountsOf(load), robPlayerBaseVos: [] };
}

/** The whole trip follows from the time alone, so no clock need run for it. */
function tripOf({ id, path, time }: Departure): Trip {
  const brush = new Brush(`${id}`);
  const member = CARRIERS[id % CARRIERS.length] as CastMember;
  const { quality } = brush.pick(CARTS.filter(({ waypoints }) => waypoints === path.length - 1));
  const cart = { ...loaded(quality, time, path), playerBaseVo: member.baseVo };
  const robber = brush.pick(CARRIERS);
  const isRobbed = brush.random() < 0.3 && robber !== member;
  return { cart, robbery: isRobbed ? robberyOf(cart, robber, brush.random() < 0.5) : undefined };
}

const tripsBetween = (from: number, to: number) => departuresBetween(ESCORT_LAND, from, to, legMs()).map(tripOf);

const legMs = () => (Setting.DEUCE_MINUTE ?? 1) * MINUTE_MS;

export function robberyOf(cart: SilverCart, robber: CastMember, success: boolean): RobEvent {
  const { id: beRobId, name: beRobName } = cart.playerBaseVo;
  const time = (cart.createTime + cart.endTime) / 2;
  return { time, quality: cart.quality, robId: robber.id, robName: robber.name, beRobId, beRobName, success };
}

export function startOf({ playerBaseVo: { id, name }, createTime: time, quality }: SilverCart): WorldEvent {
  return { time, quality, id, name };
}

/** The cast's carts that are on the road. */
export function cartsAt(time: number): SilverCart[] {
  return startsBetween(time - LONGEST_MS, time).filter(({ endTime }) => endTime > time);
}

/** What the cast's carts meet with after the one time and until the other. */
export function newsBetween(from: number, to: number): WorldEvent[] {
  return tripsBetween(from - LONGEST_MS, to)
    .flatMap(({ cart, robbery }) => [startOf(cart), ...(robbery ? [robbery] : [])])
    .filter(({ time }) => time > from && time <= to);
}

/** The carts that set out after the one time and until the other. */
export function startsBetween(from: number, to: number): SilverCart[] {
  return tripsBetween(from, to).map(({ cart }) => cart);
}
