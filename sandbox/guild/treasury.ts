import { CorpsLogType } from '#features/guild/CorpsLogType';
import type { Treasure } from '#features/guild/treasure/records';
import { hasId } from '#framework/tally';
import { nextMidnight } from '#framework/time/midnights';
import { CorpsBusinessModuleIdx as Idx } from '#net/protocol/CorpsBusinessModuleIdx';
import { CorpsBusinessValueConfigLO } from '#tables/guild/CorpsBusinessValueConfigLO';
import { CorpsTreasureConfigLO } from '#tables/guild/CorpsTreasureConfigLO';
import { castMember } from '../cast/cast';
import type { GameWorld } from '../game/GameWorld';
import { DAY_MS } from '../game/WorldClock';
import type { Guild } from './Guild';
import { nameOf } from './personOf';

/** How many of the cast have bargained before a player comes, and how many follow while one looks on. */
const [EARLY, LATE] = [4, 8];
const PAUSE_MS = 6000;
const JUST_NOW_MS = 1000;

type Sale = Treasure & Required<Pick<Treasure, 'bargainInfoList' | 'buyMemberIds'>>;

const newSales = () => new Map<string, Sale>();

/** What the guild's treasury sells today. It opens for the first who asks once the guild has been active enough. */
export function treasureOf(guild: Guild, world: GameWorld): Sale | null {
  const sales = world.shared(newSales);
  const now = world.now();
  const known = sales.get(guild.vo.id);
  if (known && known.endTime > now) return known;
  if (guild.vo.dailyActive < (CorpsBusinessValueConfigLO.DAILY_CORPS_ACTIVE ?? 0)) return null;
  const rows = CorpsTreasureConfigLO.getAll();
  const { id, price } = rows[Math.floor(now / DAY_MS) % rows.length];
  const window = { startTime: now - JUST_NOW_MS, endTime: nextMidnight(now) };
  const sale: Sale = { id, ...window, curPrice: price, bargainInfoList: [], buyMemberIds: [] };
  sales.set(guild.vo.id, sale);
  guild.log(CorpsLogType.OPEN_TREASURE, []);
  guild.company.push(Idx.MODULE, Idx.PUSH_TREASURE_START, window);
  const hagglers = guild.company.seats.filter((seat) => castMember(seat.id));
  for (const seat of hagglers.slice(0, EARLY)) bargain(guild, world, seat.id);
  for (const [index, seat] of hagglers.slice(EARLY, EARLY + LATE).entries()) {
    guild.company.soon(PAUSE_MS * (index + 1), seat.id, () => bargain(guild, world, seat.id));
  }
  return sale;
}

/** Bargains for a member. Gives what that has cut off; nothing for a member who has bargained already. */
export function bargain(guild: Guild, world: GameWorld, playerId: string): number | undefined {
  const sale = treasureOf(guild, world);
  const made = sale?.bargainInfoList ?? [];
  if (
    !sale ||
    hasId(
      made.map((each) => each.playerId),
      playerId,
    )
  )
    return undefined;
  const share = 2 + ((made.length * 7) % 4);
  const bargainPrice = Math.round(((CorpsTreasureConfigLO.get(sale.id)?.price ?? 0) * share) / 100);
  const name = nameOf(world, playerId);
  made.push({ playerId, name, bargainPrice, time: world.now() });
  sale.curPrice -= bargainPrice;
  guild.company.push(Idx.MODULE, Idx.PUSH_OTHER_BARGAIN, { bargain: bargainPrice, playerId, name }, playerId);
  return bargainPrice;
}
