import { ESCORT_LAND } from '#features/escort/map/escortLand';
import type { RobEvent, SilverCart, WorldEvent } from '#features/escort/records';
import { EscortGlobalSettingLO as Setting } from '#tables/escort/EscortGlobalSettingLO';
import { Brush } from '../art/Brush';
import type { CastMember } from '../cast/CastMember';
import { CAST } from '../cast/cast';
import { amountsOf } from '../game/records';
import { routeOf } from '../maps/roads/routeOf';
import { CARTS } from '../tables/escort/carts';

const MINUTE_MS = 60_000;
/** Each of the cast sends a cart so often, at a minute of their own. */
const CYCLE_MS = 12 * MINUTE_MS;
const CARRIERS = CAST.slice(0, 48);

interface Trip {
  member: CastMember;
  cart: SilverCart;
  /** Some are attacked halfway. */
  robbery: RobEvent | undefined;
}

export function cartOf(quality: number, createTime: number, brush: Brush) {
  const kind = CARTS.find((each) => each.quality === quality) ?? CARTS[0];
  const paths = routeOf(ESCORT_LAND, kind.waypoints, brush);
  const endTime = createTime + (paths.length - 1) * (Setting.DEUCE_MINUTE ?? 1) * MINUTE_MS;
  return { quality, createTime, endTime, paths, rewards: amountsOf(kind.load), robPlayerBaseVos: [] };
}

/** The latest journey that the member has begun by then. It follows from the time alone, so no clock need run for it. */
function tripOf(member: CastMember, time: number): Trip {
  const offset = (member.place * 0.37 * CYCLE_MS) % CYCLE_MS;
  const turn = Math.floor((time - offset) / CYCLE_MS);
  const brush = new Brush(`${member.id} ${turn}`);
  const start = turn * CYCLE_MS + offset;
  const cart = { ...cartOf(brush.pick([2, 2, 3, 3, 4, 4, 5, 6]), start, brush), playerBaseVo: member.baseVo };
  const robber = brush.pick(CARRIERS);
  const isRobbed = brush.random() < 0.3 && robber !== member;
  return { member, cart, robbery: isRobbed ? robberyOf(cart, robber, brush.random() < 0.5) : undefined };
}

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
  return CARRIERS.map((member) => tripOf(member, time).cart).filter(({ endTime }) => endTime > time);
}

/** What the cast's carts have met with lately. */
export function newsAt(time: number): WorldEvent[] {
  return CARRIERS.flatMap((member) => {
    const { cart, robbery } = tripOf(member, time);
    return [startOf(cart), ...(robbery && robbery.time <= time ? [robbery] : [])];
  }).sort((a, b) => a.time - b.time);
}

/** The carts that will set out until then. */
export function startsBetween(from: number, to: number): SilverCart[] {
  const starts: SilverCart[] = [];
  for (let time = from + CYCLE_MS; time < to + CYCLE_MS; time += CYCLE_MS) {
    for (const member of CARRIERS) starts.push(tripOf(member, time).cart);
  }
  return starts.filter(({ createTime }) => createTime > from && createTime <= to);
}
