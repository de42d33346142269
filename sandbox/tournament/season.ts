import type { SeasonTimes } from '#features/seekWay/records';
import { phaseDates } from '#features/tournament/phaseDates';
import type { Phase } from '#framework/time/PhaseClock';
import { KingBattleTimeSettingLO } from '#tables/seekWay/KingBattleTimeSettingLO';
import type { CastMember } from '../cast/CastMember';
import { CAST, FELLOWS } from '../cast/cast';
import boundary from '../features/boundary';
import type { Player } from '../game/Player';
import { DAY_MS, MINUTE_MS } from '../game/WorldClock';
import { GROUP_OF_REALM } from '../tables/seekWay/season';

/** A seek-way season of one player: its number, and when it has begun. */
export interface Season {
  number: number;
  startTime: number;
  /** The group of this season: a higher realm leads into another one only with the next. */
  group?: number;
  /** The player's group in the season before; absent when they took no part. */
  formerGroup?: number | undefined;
}

/** Days that a new player's season has had challenges. */
const BEGUN_BEFORE = 10;

/** Days of each part before the king battle, and from its end to the next season. */
const PREVIEW = 2;
const ATTACK = 21;
const RANK = 2;
const PAUSE = 2;

const newSeasons = () => new Map<Player, Season>();

/** The player's season. Stages and testers move it as they like. */
export function seasonOf(player: Player): Season {
  const seasons = player.world.shared(newSeasons);
  const startTime = () => startFor('ATTACK', BEGUN_BEFORE * 24 * 60, player.world.now());
  const season = seasons.get(player) ?? { number: 2, startTime: startTime() };
  seasons.set(player, season);
  return season;
}

export function seekGroupOf(player: Player): number {
  const season = seasonOf(player);
  season.group ??= GROUP_OF_REALM[player.stateOf(boundary).current] ?? 1;
  return season.group;
}

/** The people of a group: the cast in the player's own, others in each of the others. */
export function rivalsOf(player: Player, group: number, ownGroup = seekGroupOf(player)): readonly CastMember[] {
  if (group === ownGroup) return CAST;
  const from = (group - 1) * CAST.length;
  return FELLOWS.slice(from, from + CAST.length);
}

export function timesOf({ number: season, startTime }: Season): Omit<SeasonTimes, 'serverIds' | 'boundary2Group'> {
  const challengeStartTime = startTime + PREVIEW * DAY_MS;
  const challengeEndTime = challengeStartTime + ATTACK * DAY_MS;
  return { season, startTime, challengeStartTime, challengeEndTime, endTime: challengeEndTime + RANK * DAY_MS };
}

/** The phases of the king battle, which begins when the scores have stood long enough. */
export function kingPhasesOf(season: Season): Phase[] {
  return phaseDates(KingBattleTimeSettingLO.getAll(), timesOf(season).endTime);
}

/** Every part of a season by its name, the king battle's phases too. */
export function partsOf(season: Season): Phase[] {
  const { startTime, challengeStartTime, challengeEndTime } = timesOf(season);
  return [
    { name: 'PREVIEW', from: startTime },
    { name: 'ATTACK', from: challengeStartTime },
    { name: 'RANK', from: challengeEndTime },
    ...kingPhasesOf(season),
  ];
}

/** From this time on nothing of the season is shown. */
export function endOf(season: Season): number {
  return kingPhasesOf(season).at(-1)?.from ?? 0;
}

export function nextSeason(season: Season): Season {
  return { number: season.number + 1, startTime: endOf(season) + PAUSE * DAY_MS };
}

/** When the season would have to begin for that part to have run for this many minutes now. */
export function startFor(part: string, minutes: number, now: number): number {
  const from = partsOf({ number: 0, startTime: 0 }).find(({ name }) => name === part)?.from;
  if (from === undefined) throw new Error(`Sandbox: a season has no part ${part}`);
  return now - from - minutes * MINUTE_MS;
}
