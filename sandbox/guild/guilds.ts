import { CorpsLogType } from '#features/guild/CorpsLogType';
import type { Id } from '#framework/requests/Commands';
import type { CastMember } from '../cast/CastMember';
import { CAST, FELLOWS } from '../cast/cast';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { DAY_MS, HOUR_MS } from '../game/WorldClock';
import { Guild, type GuildSeat, newSeat } from './Guild';
import { GUILD_SAMPLES, membersWanted } from './samples';

/** One in this many of the cast begins without a guild, and would like one. */
const LONER_EVERY = 7;
/** What a member has given each time before the world began. */
const PAST_GIFT = 20;
const FIRST_JOBS = ['CHIEF', 'ELDERS', 'ELITIST', 'ELITIST'];

/** Every guild of the world, the strongest founded first. */
export function guildsOf(world: GameWorld): Guild[] {
  return world.shared(newGuilds);
}

/** The guild of a player, or of one of the cast. */
export function guildOf({ id, world }: { id: Id; world: GameWorld }): Guild | undefined {
  return guildsOf(world).find(({ company }) => company.seatOf(id));
}

/** What the real members of a player's guild have together. */
export function sumInGuild(player: Player, of: (member: Player) => number): number {
  return (guildOf(player)?.company.players ?? []).reduce((sum, member) => sum + of(member), 0);
}

/** Members of the cast who still look for a guild. */
export function loners(world: GameWorld): CastMember[] {
  return CAST.filter((member) => isLoner(member) && !guildOf({ id: member.id, world }));
}

const isLoner = ({ place }: CastMember) => place % LONER_EVERY === LONER_EVERY - 1;

/** For stages: makes the player chief of the strongest guild that has a seat left, and no real player yet. */
export function takeOver(player: Player): Guild | undefined {
  const guild = guildsOf(player.world).find(({ company, isFull }) => company.players.length === 0 && !isFull);
  const chief = guild?.seatOfJob('CHIEF');
  if (!guild) return undefined;
  if (chief) chief.job = 'VICE_CHIEF';
  const since = player.world.now() - 60 * DAY_MS;
  guild.company.seats.unshift(newSeat(player.id, since, { job: 'CHIEF', currentDonate: 1280, active: 60 }));
  return guild;
}

function newGuilds(world: GameWorld): Guild[] {
  const fellows = [...FELLOWS];
  return GUILD_SAMPLES.map((sample, index) => {
    const wanted = membersWanted(sample);
    const own = CAST.filter((member) => !isLoner(member) && member.place % LONER_EVERY === index).slice(0, wanted);
    const members = [...own, ...fellows.splice(0, wanted - own.length)];
    const seats = members.map(({ id }, at) => seatOfCast(world, id, at));
    const guild = new Guild(world, sample, seats);
    tellThePast(guild, world.now());
    return guild;
  });
}

function seatOfCast(world: GameWorld, id: string, at: number): GuildSeat {
  return newSeat(id, world.now() - (90 - at) * DAY_MS, {
    job: FIRST_JOBS[at] ?? 'MEMBER',
    currentDonate: 40 * (30 - at),
    active: (at * 30) % 110,
  });
}

/** Writes a log of several days, the newest entry last. The bosses themselves tell what has become of them. */
function tellThePast(guild: Guild, now: number): void {
  guild.hasPast = true;
  const { seats } = guild.company;
  const told: [hoursAgo: number, type: CorpsLogType, member: number][] = [
    [98, CorpsLogType.JOIN_CORPS, 7],
    [97, CorpsLogType.MODIFY_POST, 0],
    [74, CorpsLogType.DONATE, 4],
    [73, CorpsLogType.CORPS_UPGRADE, 0],
    [52, CorpsLogType.UP_JOB, 1],
    [50, CorpsLogType.OPEN_TREASURE, 0],
    [28, CorpsLogType.DONATE, 5],
    [27, CorpsLogType.JOIN_CORPS, 6],
    [4, CorpsLogType.DONATE, 3],
    [2, CorpsLogType.DONATE, 6],
    [1, CorpsLogType.DONATE, 0],
  ];
  for (const [hoursAgo, type, member] of told) {
    const seat = seats[member % seats.length];
    const time = now - hoursAgo * HOUR_MS;
    if (!seat) continue;
    if (type === CorpsLogType.JOIN_CORPS) Object.assign(seat, { joinedTime: time, currentDonate: 0 });
    if (type === CorpsLogType.DONATE) guild.noteDonation(seat, PAST_GIFT, time);
    else guild.log(type, [seat.id], time);
  }
}
