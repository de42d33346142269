import { RankType } from '#features/ranking/RankType';
import { TeamType } from '#features/team/TeamType';
import type { ClimberRecord, TeamTowerCommands, TowerResult, TowerTeamInfo } from '#features/teamTower/records';
import {
  achievementsOf,
  beginSeason,
  countVictory,
  levelAfter,
  levelAt,
  serverRewardsOf,
  tasksOf,
} from '#features/teamTower/towerRules';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { withIds } from '#framework/tally';
import { UiId } from '#framework/UiId';
import { TeamModuleIdx } from '#net/protocol/TeamModuleIdx';
import { TeamTowerModuleIdx as Idx } from '#net/protocol/TeamTowerModuleIdx';
import { TeamTowerConfigLO } from '#tables/teamTower/TeamTowerConfigLO';
import { TeamTowerRankConfigLO } from '#tables/teamTower/TeamTowerRankConfigLO';
import { TeamTowerTaskConfigLO } from '#tables/teamTower/TeamTowerTaskConfigLO';
import { type Battle, hasAttackerWon } from '../battles/battleReport';
import { fightChain } from '../battles/fightChain';
import { monsterFighter } from '../battles/heroFighter';
import { castMember, castNear } from '../cast/cast';
import { isOpenFor } from '../functions/isOpenFor';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { amountsOf, type Things } from '../game/records';
import { HOUR_MS } from '../game/WorldClock';
import { defineRanking } from '../ranking/boards';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { LEVELS, LEVELS_OF_WATER } from '../tables/teamTower/tower';
import { afterFight, sendApplicants } from '../teams/castInTeams';
import type { Team, TeamMode } from '../teams/Team';
import { ledTeam, newTeam, teamModes, teamOf, teamsFor, teamsOf } from '../teams/teams';
import { BEST_LEVEL, bestTeams, castBest, climbsOf, noteClimb, type TeamClimb } from '../teamTower/climbs';
import { type Climb, type ClimbTeam, deploymentOf, fightersOf } from '../teamTower/lineup';
import { seasonOf, waterOf } from '../teamTower/season';
import { say, speakerOf } from './chat';
import { mailUnclaimed } from './mail';
import { baseVoOf } from './player';

const { TEAM_TOWER } = TeamType;
const { TEAM_DUNGEON } = UiId;
/** The chat's channel for the cards of teams that look for members. */
const TEAM_CHANNEL = 8;
/** How long a captain of the cast watches. */
const WATCH_MS = 30_000;
/** The levels at which those teams of the cast stand that take others along. */
const CAST_LEVELS = [6, 9, 4, 11, 7];

/** From this level on players may join every fight. Below it, a member under the captain's level would hold them up. */
const HIGHEST_LIMIT = Math.max(...LEVELS.map(({ levelLimit }) => levelLimit));

interface Climber extends ClimberRecord {
  /** The season that the record is of. */
  season: number;
  /** The side that wins from now on: the other one comes worn out. */
  winner?: Battle['winner'];
}

const climbFrom = (level: number): Climb => ({ level, passed: level - 1 });

const newLake = () => ({ founded: 0 });

defineRanking(RankType.TEAM_TOWER, {
  standings({ world, id }, difficulty) {
    const entries = bestTeams(world, Number(difficulty));
    return { entries, own: entries.find(({ players }) => players.some((each) => isSameId(each.id, id))) };
  },
});

const teamTower = feature<Climber, TeamTowerCommands>({
  module: Idx.MODULE,
  state(player) {
    followCast(player);
    return {
      season: seasonOf(player.world).number,
      passDungeons: {},
      passDraws: {},
      serviceDraws: {},
      battleTimes: 0,
      helpTimes: 0,
      taskDraws: [],
    };
  },
  loginData: (climber, player) => (isOpenFor(TEAM_DUNGEON, player) ? recordOf(climber, player) : null),
  stages: {
    veteran(climber, player) {
      const { startTime, vo } = seasonOf(player.world);
      const { difficult } = vo;
      Object.assign(climber, { battleTimes: 4, helpTimes: 3, taskDraws: [1, 101] });
      comeTo(player, difficult, 5, {
        memberIds: [player.id, ...castNear(baseVoOf(player).level, 2).map(({ id }) => id)],
        time: Math.max(startTime, player.world.now() - 2 * HOUR_MS),
      });
      climber.passDraws = { [difficult]: [1, 2].map((level) => 100 * difficult + level) };
      climber.serviceDraws = { [difficult]: [100 * difficult + 4] };
      recruitInChat(player);
    },
    teamTowerWins(climber) {
      climber.winner = 'A';
    },
    teamTowerLoses(climber) {
      climber.winner = 'D';
    },
    /** One level is left. */
    teamTowerEnd(_climber, player) {
      comeTo(player, seasonOf(player.world).vo.difficult, LEVELS_OF_WATER - 1);
    },
  },
  newDay(climber, player) {
    const season = seasonOf(player.world);
    if (climber.season === season.number) return;
    payPlace(player, waterOf(climber.season));
    payUnclaimed(climber, player);
    climber.season = season.number;
    beginSeason(climber);
    player.push(Idx.MODULE, Idx.PUSH_ACTIVITY_START, season.vo);
    tellServerBest(player);
    followCast(player);
    for (const team of teamsOf(player.world, TEAM_TOWER) as unknown as ClimbTeam[]) {
      Object.assign(team.state, climbFrom(1));
      team.tellInfo();
    }
  },
  answers: {
    [Idx.INFO]: (climber, _args, player) => recordOf(climber, player),
    [Idx.CREATE_TEAM](_climber, { teamName, configId }, player) {
      if (teamOf(player, TEAM_TOWER)) refuse('已在队伍中');
      const { level, levelLimit } = TeamTowerConfigLO.get(configId) ?? refuse(ErrorCode.NOT_FOUND);
      if (baseVoOf(player).level < levelLimit) refuse('等级不足，无法创建队伍');
      const team = newTeam(player.world, mode, teamName, player.id, climbFrom(level));
      sendApplicants(team as Team, Math.min(baseVoOf(player).level, HIGHEST_LIMIT));
      return team.record;
    },
    [Idx.CHALLENGE](_climber, _args, player) {
      const team = ledTeam(player, TEAM_TOWER) as ClimbTeam;
      const { levelLimit } = rowOf(team);
      if (team.seats.some(({ id }) => team.baseVoOf(id).level < levelLimit)) refuse('有队员等级不足');
      // The answer goes out before the battle.
      player.world.at(player.world.now(), () => mode.fight(team));
    },
    [Idx.DRAW_REWARD](climber, { configIds }, player) {
      const { difficulty = 0 } = TeamTowerConfigLO.get(configIds[0] ?? 0) ?? {};
      const due = achievementsOf(climber, difficulty).due.filter(({ id }) => configIds.includes(id));
      if (due.length < configIds.length) refuse('奖励无法领取');
      climber.passDraws[difficulty] = withIds(climber.passDraws[difficulty], ...configIds).map(Number);
      return player.give(due.flatMap(({ rewards }) => amountsOf(rewards)));
    },
    [Idx.DRAW_SERVICE_REWARD](climber, { configIds }, player) {
      const { difficulty = 0 } = TeamTowerConfigLO.get(configIds[0] ?? 0) ?? {};
      const due = serverRewardsOf(recordOf(climber, player), difficulty).due.filter(({ id }) => configIds.includes(id));
      if (due.length < configIds.length) refuse('奖励无法领取');
      climber.serviceDraws[difficulty] = withIds(climber.serviceDraws[difficulty], ...configIds).map(Number);
      return player.give(due.flatMap(({ serviceRewards }) => amountsOf(serviceRewards)));
    },
    [Idx.DRAW_TASK_REWARD](climber, { configIds }, player) {
      const { isCaptainId = false } = TeamTowerTaskConfigLO.get(configIds[0] ?? 0) ?? {};
      const due = tasksOf(climber, isCaptainId).due.filter(({ id }) => configIds.includes(id));
      if (due.length < configIds.length) refuse('奖励无法领取');
      climber.taskDraws = withIds(climber.taskDraws, ...configIds).map(Number);
      return player.give(due.flatMap(({ rewardList }) => amountsOf(rewardList)));
    },
    [Idx.MARTIALARTS_SHOW](_climber, _args, player) {
      return deploymentOf(ledTeam(player, TEAM_TOWER) as ClimbTeam);
    },
    [Idx.DEPLOY](_climber, { params }, player) {
      const team = ledTeam(player, TEAM_TOWER) as ClimbTeam;
      if (!team.seatOf(params.playerId)) refuse('队员已经离开');
      team.state.lineup = params;
      return bare(0);
    },
    [Idx.SHOW_SERVICE_PASS_PLAYER]: (_climber, _args, { world }) =>
      bestTeams(world, seasonOf(world).vo.difficult)[0]?.players ?? [],
  },
});
export default teamTower;

const mode: TeamMode<Climb> = {
  type: TEAM_TOWER,
  stateFor(_query, world) {
    const level = CAST_LEVELS[world.shared(newLake).founded++ % CAST_LEVELS.length] ?? 1;
    return climbFrom(Math.max(1, Math.min(level, castBest(world))));
  },
  fits: () => true,
  infoOf(team): TowerTeamInfo {
    const passes = team.seats.map(({ id }) => [id, passedBy(team, id)] as const);
    return { level: team.state.level, levelMap: Object.fromEntries(passes) };
  },
  fight(team) {
    const row = rowOf(team);
    const winner = team.players.map((player) => player.stateOf(teamTower).winner).find(Boolean);
    const defenders = (LEVELS.find(({ id }) => id === row.id)?.defenders ?? []).map(({ id }) => monsterFighter(id));
    const battleReports = fightChain(team.world, {
      type: TEAM_TOWER,
      attackers: fightersOf(team),
      defenders,
      winner,
    });
    const win = hasAttackerWon(battleReports.at(-1) ?? refuse(ErrorCode.FAILED));
    const result: TowerResult = { configId: row.id, win, captainId: team.captainId, battleReports };
    for (const player of team.players) {
      if (win) {
        countVictory(player.stateOf(teamTower), row, player.id === team.captainId);
      }
      player.tell('TEAM_TOWER');
      player.push(Idx.MODULE, Idx.PUSH_BATTLE_RESULT, result);
    }
    if (win) pass(team, row.level);
    afterFight(team as Team);
    // In this mode nobody has to get ready.
    for (const { id } of team.seats) team.readyIds.add(id);
    if (castMember(team.captainId)) {
      team.soon(WATCH_MS, team.captainId, () => team.push(TeamModuleIdx.MODULE, TeamModuleIdx.PUSH_PLAY_FINISH, null));
    }
  },
};
teamModes.set(TEAM_TOWER, mode as TeamMode);

function rowOf(team: ClimbTeam) {
  return levelAt(seasonOf(team.world).vo.difficult, team.state.level) ?? refuse(ErrorCode.NOT_FOUND);
}

/** One of the cast has passed whatever the team has. */
function passedBy(team: ClimbTeam, id: Id): number {
  const climber = team.playerOf(id)?.stateOf(teamTower);
  return climber ? (climber.passDungeons[seasonOf(team.world).vo.difficult] ?? 0) : team.state.passed;
}

/** The team goes on, unless somebody is not high enough for what comes. */
function pass(team: ClimbTeam, level: number): void {
  const { world, name, seats } = team;
  const { vo } = seasonOf(world);
  const before = serverBest(world);
  const memberIds = [...seats].sort((a, b) => a.position - b.position).map(({ id }) => id);
  noteClimb(world, vo.difficult, { name, memberIds, level, time: world.now() });
  const next = levelAfter(vo.difficult, level);
  const isHighEnough = team.seats.every(({ id }) => team.baseVoOf(id).level >= (next?.levelLimit ?? 0));
  team.state.passed = level;
  if (next && isHighEnough) team.state.level = next.level;
  team.tellInfo();
  if (level > before) for (const player of world.allPlayers()) tellServerBest(player);
}

/** While the season is young the cast's best team takes a level an hour, and players hear of it. */
function followCast(player: Player): void {
  const { world } = player;
  for (let level = 1; level <= BEST_LEVEL; level++) {
    const time = seasonOf(world).startTime + level * HOUR_MS;
    if (time > world.now()) world.at(time, () => tellServerBest(player));
  }
}

function tellServerBest(player: Player): void {
  const { difficult } = seasonOf(player.world).vo;
  player.push(Idx.MODULE, Idx.PUSH_SERVICE_PASS_PLAYER, { [difficult]: serverBest(player.world) });
}

/** For testers: the player, and the team that they lead, come to that level. */
export function jumpToLevel(player: Player, levelId: number): void {
  const { difficulty, level } = TeamTowerConfigLO.get(levelId) ?? refuse(ErrorCode.NOT_FOUND);
  comeTo(player, difficulty, level - 1);
  const team = teamOf(player, TEAM_TOWER) as ClimbTeam | undefined;
  if (team?.captainId !== player.id) return;
  Object.assign(team.state, climbFrom(level));
  team.tellInfo();
}

/** Brings the player to a level without a battle. */
function comeTo(player: Player, difficulty: number, level: number, climb: Partial<TeamClimb> = {}): void {
  const { id, name, world } = player;
  player.stateOf(teamTower).passDungeons[difficulty] = level;
  noteClimb(world, difficulty, { name: `${name}的队伍`, memberIds: [id], level, time: world.now(), ...climb });
}

/** How far the best team has come in the last season of that difficulty. */
function serverBest(world: GameWorld, difficulty = seasonOf(world).vo.difficult): number {
  return climbsOf(world, difficulty)[0]?.level ?? 0;
}

/** Pays the player's place in the season that is over. */
function payPlace(player: Player, difficulty: number): void {
  mailPlaceReward(player, {
    type: RankType.TEAM_TOWER,
    sub: difficulty,
    rows: TeamTowerRankConfigLO.getMulti(['difficulty'], [difficulty]),
    title: '连环坞赛季奖励',
    greeting: '上个赛季讨伐连环坞，少侠的队伍名列',
  });
}

/** Pays what nobody has claimed of the season that is over. Achievements are paid once for all, and stay drawn. */
function payUnclaimed(climber: Climber, player: Player): void {
  const difficulty = waterOf(climber.season);
  const achievements = achievementsOf(climber, difficulty).due;
  const tasks = [true, false].flatMap((isCaptain) => tasksOf(climber, isCaptain).due);
  const unclaimed: { rewards?: Things }[] = [
    ...achievements,
    ...tasks.map(({ rewardList }) => ({ rewards: rewardList })),
  ];
  climber.passDraws[difficulty] = withIds(climber.passDraws[difficulty], ...achievements.map(({ id }) => id)).map(
    Number,
  );
  // What the whole server has reached is paid to everybody who may climb.
  if (isOpenFor(TEAM_DUNGEON, player)) {
    const servicePassDungeons = { [difficulty]: serverBest(player.world, difficulty) };
    const { due } = serverRewardsOf({ playerInfo: climber, servicePassDungeons }, difficulty);
    unclaimed.push(...due.map(({ serviceRewards }) => ({ rewards: serviceRewards })));
  }
  mailUnclaimed(player, '连环坞奖励', unclaimed);
}

function recordOf({ season: _season, winner: _winner, ...playerInfo }: Climber, { world }: Player) {
  const { vo } = seasonOf(world);
  return { vo, playerInfo, servicePassDungeons: { [vo.difficult]: serverBest(world) } };
}

/** One of the cast looks for members. */
function recruitInChat({ world }: Player): void {
  const team = teamsFor(world, { teamType: TEAM_TOWER })[0] as ClimbTeam | undefined;
  const captain = team && castMember(team.captainId);
  if (!captain) return;
  const { id, difficulty } = rowOf(team);
  const params = { difficulty: `${difficulty}`, singleId: `${id}`, teamId: `${team.id}` };
  say(world, { ...speakerOf(captain), channel: TEAM_CHANNEL, content: '', type: TEAM_TOWER, params });
}
