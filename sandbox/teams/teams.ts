import type { TeamQuery } from '#features/team/records';
import type { TeamType } from '#features/team/TeamType';
import type { Id } from '#framework/requests/Commands';
import { CAST } from '../cast/cast';
import { refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { Team, type TeamMode } from './Team';

const NAMES = ['除恶扬善', '替天行道', '千里追凶', '江湖救急', '风云际会', '剑胆琴心', '快意恩仇'];
/** How many members each of the cast's teams has when a list first shows them. */
const SIZES = [2, 1, 3, 2, 1];

/** The modes with teams: each one's feature file enters its own. */
export const teamModes = new Map<TeamType, TeamMode>();

const newHall = () => ({ teams: [] as Team[], lastId: 1000 });

function modeOf(type: TeamType): TeamMode {
  return teamModes.get(type) ?? refuse('玩法未开启');
}

export function teamsOf(world: GameWorld, type: TeamType): Team[] {
  return world.shared(newHall).teams.filter(({ mode }) => mode.type === type);
}

export function teamOf(player: Player, type: TeamType): Team | undefined {
  return teamsOf(player.world, type).find((team) => team.seatOf(player.id));
}

export function ownTeam(player: Player, type: TeamType): Team {
  return teamOf(player, type) ?? refuse('请先加入队伍');
}

/** The player's team, if they lead it. */
export function ledTeam(player: Player, type: TeamType): Team {
  const team = ownTeam(player, type);
  return team.captainId === player.id ? team : refuse('只有队长才能这样做');
}

export function newTeam<State>(world: GameWorld, mode: TeamMode<State>, name: string, captainId: Id, state: State) {
  const hall = world.shared(newHall);
  const team = new Team(world, mode, ++hall.lastId, name, `${captainId}`, state);
  hall.teams.push(team as Team);
  return team;
}

export function dropTeam(team: Team): void {
  const hall = team.world.shared(newHall);
  hall.teams = hall.teams.filter((each) => each !== team);
}

/** What a list shows. The cast has founded some teams wherever somebody looks. */
export function teamsFor(world: GameWorld, query: TeamQuery): Team[] {
  const mode = modeOf(query.teamType);
  const fitting = () => teamsOf(world, mode.type).filter(({ state }) => mode.fits(state, query));
  if (fitting().every(({ players }) => players.length > 0)) {
    for (const size of SIZES) foundCastTeam(world, mode, mode.stateFor(query, world), size);
  }
  return fitting();
}

function foundCastTeam(world: GameWorld, mode: TeamMode, state: unknown, size: number): void {
  const turn = world.shared(newHall).lastId * 3;
  const [captain, ...members] = Array.from({ length: size }, (_, place) => CAST[(turn + place) % CAST.length]);
  if (!captain) return;
  const team = newTeam(world, mode, NAMES[turn % NAMES.length] ?? captain.name, captain.id, state);
  for (const { id } of members) team.join(id);
}
