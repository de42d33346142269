import type { SeasonTimes } from '#features/seekWay/records';
import { phaseDates } from '#features/tournament/phaseDates';
import type { Phase } from '#framework/PhaseClock';
import { KingBattleTimeSettingLO } from '#tables/seekWay/KingBattleTimeSettingLO';
import { DAY_MS } from '../game/WorldClock';

/** A seek-way season of one player: its number, and when it has begun. */
export interface Season {
  number: number;
  startTime: number;
}

/** Days of each part before the king battle, and from its end to the next season. */
const PREVIEW = 2;
const ATTACK = 21;
const RANK = 2;
const PAUSE = 2;

export function timesOf({ number: season, startTime }: Season): Omit<SeasonTimes, 'serverIds' | 'boundary2Group'> {
  const challengeStartTime = startTime + PREVIEW * DAY_MS;
  const challengeEndTime = challengeStartTime + ATTACK * DAY_MS;
  return { season, startTime, challengeStartTime, challengeEndTime, endTime: challengeEndTime + RANK * DAY_MS };
}

/** The king battle begins when the scores have stood long enough. */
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

export function nextSeason(season: Season): Season {
  const end = kingPhasesOf(season).at(-1)?.from ?? 0;
  return { number: season.number + 1, startTime: end + PAUSE * DAY_MS };
}

/** As the season would have to begin for that part to run for so many minutes now. */
export function startFor(part: string, minutes: number, now: number): number {
  const from = partsOf({ number: 0, startTime: 0 }).find(({ name }) => name === part)?.from;
  if (from === undefined) throw new Error(`Sandbox: a season has no part ${part}`);
  return now - from - minutes * 60_000;
}
