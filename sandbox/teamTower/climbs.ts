import type { TowerRankEntry } from '#features/teamTower/records';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { CAST, castMember } from '../cast/cast';
import type { GameWorld } from '../game/GameWorld';
import { HOUR_MS, MINUTE_MS } from '../game/WorldClock';
import { valueAt } from '../ranking/boards';
import { baseVoIn, isMirror } from '../teams/Team';
import { lastStartOf, seasonOf } from './season';

/** How far a team has come, and when. */
export interface TeamClimb {
  name: string;
  memberIds: readonly string[];
  level: number;
  time: number;
}

/** The level beyond which the cast's best team can't go. */
export const BEST_LEVEL = 14;
const TEAM_SIZE = 3;

/** The best climb of each real player, by difficulty and player. */
const newBook = () => new Map<string, TeamClimb>();

/** Notes that a team with real players has passed a level. */
export function noteClimb(world: GameWorld, difficulty: number, climb: TeamClimb): void {
  const book = world.shared(newBook);
  for (const id of climb.memberIds.filter((each) => !isMirror(each) && !castMember(each))) {
    const key = `${difficulty} ${id}`;
    const before = book.get(key);
    const isBeaten = !before || before.time < lastStartOf(difficulty, world) || before.level < climb.level;
    if (isBeaten) book.set(key, climb);
  }
}

/** The ranking of the last season of that difficulty. */
export function bestTeams(world: GameWorld, difficulty: number): (TowerRankEntry & { players: PlayerBaseVo[] })[] {
  return climbsOf(world, difficulty).map(({ name, memberIds, level, time }, index) => ({
    rank: index + 1,
    value: level,
    addTime: time,
    name,
    players: memberIds.map((id) => baseVoIn(world, id)),
  }));
}

/** The teams that have passed a level, the best first. */
export function climbsOf(world: GameWorld, difficulty: number): TeamClimb[] {
  const startTime = lastStartOf(difficulty, world);
  const played = [...world.shared(newBook)].flatMap(([key, climb]) =>
    key.startsWith(`${difficulty} `) && climb.time >= startTime ? [climb] : [],
  );
  return [...new Set(played), ...castTeams(startTime, world.now())]
    .filter(({ level }) => level > 0)
    .sort((a, b) => b.level - a.level || a.time - b.time);
}

/** How far the best team of the cast has come in this season. */
export function castBest(world: GameWorld): number {
  return castTeams(seasonOf(world).startTime, world.now())[0]?.level ?? 0;
}

/** Each team takes a level an hour, and sets out half a minute after the one before. */
function castTeams(startTime: number, now: number): TeamClimb[] {
  return Array.from({ length: CAST.length / TEAM_SIZE }, (_, place) => {
    const members = CAST.slice(TEAM_SIZE * place, TEAM_SIZE * (place + 1));
    const setOut = startTime + (place * MINUTE_MS) / 2;
    const level = Math.min(valueAt(BEST_LEVEL, 2 * place), Math.floor((now - setOut) / HOUR_MS));
    const name = `${members[0]?.name}的队伍`;
    return { name, memberIds: members.map(({ id }) => id), level, time: setOut + level * HOUR_MS };
  });
}
