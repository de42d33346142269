import { isExhausted } from '#features/bounty/bountyRules';
import type { BountyRecord, BountyTeamInfo, TeamDungeonCommands } from '#features/bounty/records';
import { TeamType } from '#features/team/TeamType';
import { TeamDungeonModuleIdx as Idx } from '#net/protocol/TeamDungeonModuleIdx';
import { TeamModuleIdx } from '#net/protocol/TeamModuleIdx';
import { TeamDungeonDifficultyConfigLO } from '#tables/bounty/TeamDungeonDifficultyConfigLO';
import { TeamDungeonValueConfigLO } from '#tables/bounty/TeamDungeonValueConfigLO';
import { battleReport, hasAttackerWon } from '../battles/battleReport';
import { monsterFighter } from '../battles/heroFighter';
import { castMember } from '../cast/cast';
import { anyOf } from '../game/anyOf';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { type Amount, amountsOf, type RewardResult, type Things } from '../game/records';
import { afterFight, removeMember, sendApplicants } from '../teams/castInTeams';
import { isMirror, type Team, type TeamMode, type TeamSeat } from '../teams/Team';
import { ledTeam, newTeam, ownTeam, teamModes, teamOf, teamsFor } from '../teams/teams';
import { say, speakerOf } from './chat';

const { TEAM_DUNGEON } = TeamType;
const WORLD_CHANNEL = 1;
const MONDAY = 1;
/** How long a captain of the cast watches, and then looks at the result. */
const WATCH_MS = 30_000;
const RESULT_MS = 6000;
/** How much longer than the players' own countdown the server waits. */
const GRACE_SECONDS = 5;
/** What a member can roll. */
const POINTS = Array.from({ length: 100 }, (_, index) => index + 1);

interface Hunt {
  /** The row of `TeamDungeonDifficultyConfigLO`. */
  id: number;
  wins: number;
  roll: Roll | undefined;
}

interface Roll {
  things: Things;
  /** The rolled points by member; 0 for a member who has given up. */
  points: Map<string, number>;
}

type HuntTeam = Team<Hunt>;

const bounty = feature<BountyRecord, TeamDungeonCommands>({
  module: Idx.MODULE,
  state: () => ({ battleTimes: 2, helpTimes: 0, teamDungeonPasses: [] }),
  loginData: () => undefined,
  stages: {
    veteran(record, player) {
      const passed = TeamDungeonDifficultyConfigLO.getAll().filter(({ id }) => id <= 61);
      Object.assign(record, { battleTimes: 4, helpTimes: 1, teamDungeonPasses: passed.map(({ id }) => id) });
      recruitInChat(player);
    },
  },
  fiveOClock(record, player) {
    const { BATTLE_TIMES_DAILY, BATTLE_TIMES_LIMIT } = TeamDungeonValueConfigLO;
    const isMonday = new Date(player.world.now()).getDay() === MONDAY;
    const saved = isMonday ? 0 : record.battleTimes;
    record.battleTimes = Math.min(BATTLE_TIMES_LIMIT, saved + BATTLE_TIMES_DAILY);
    if (isMonday) record.helpTimes = 0;
  },
  answers: {
    [Idx.INFO]: (record) => record,
    [Idx.CREATE_TEAM](_record, { teamName, difficultyId }, player) {
      if (teamOf(player, TEAM_DUNGEON)) refuse('已在队伍中');
      const team = newTeam(player.world, mode, teamName, player.id, newHunt(difficultyId));
      sendApplicants(team as Team);
      return team.record;
    },
    [Idx.SWITCH_DIFFICULTY](_record, { difficulty }, player) {
      const team = ledTeam(player, TEAM_DUNGEON) as HuntTeam;
      team.state.id = knownId(difficulty);
      team.tellInfo();
    },
    [Idx.CHALLENGE](_record, _args, player) {
      const team = ledTeam(player, TEAM_DUNGEON);
      if (!team.isAllReady) refuse('还有队员未准备');
      if (team.players.some(isTired)) refuse('有队员挑战次数不足');
      // The battle goes out before the answer.
      mode.fight(team as HuntTeam);
    },
    [Idx.START_ROLL]: (_record, _args, player) => startRoll(ledTeam(player, TEAM_DUNGEON) as HuntTeam),
    [Idx.ROLL]: (_record, _args, player) => roll(ownTeam(player, TEAM_DUNGEON) as HuntTeam, player.id),
    [Idx.GIVEUP_ROLL]: (_record, _args, player) => roll(ownTeam(player, TEAM_DUNGEON) as HuntTeam, player.id, true),
  },
});
export default bounty;

const mode: TeamMode<Hunt> = {
  type: TEAM_DUNGEON,
  stateFor: ({ dungeonId }) => newHunt(dungeonId || (TeamDungeonDifficultyConfigLO.getAll()[0]?.id ?? 0)),
  fits: ({ id }, { dungeonId }) => !dungeonId || id === dungeonId,
  infoOf(team): BountyTeamInfo {
    const { dungeonId = 0, difflculty = 0 } = rowOf(team);
    const records = team.seats.map(({ id }) => [id, recordOf(team, id)] as const);
    return { dungeonId, difficulty: difflculty, playerInfoVoMap: Object.fromEntries(records) };
  },
  fight(team) {
    // A real captain can't begin with members who have no attempts left. One of the cast does, and these members leave.
    for (const { id } of team.players.filter(isTired)) removeMember(team as Team, id);
    if (team.players.length === 0) return;
    // A roll that somebody has taken part in ends now, so that the next fight doesn't take the reward from them.
    if (team.state.roll?.points.size) endRoll(team);
    const { id, monsterIds = [], extraReward, rewards, helpRewards } = rowOf(team);
    const battle = { type: TEAM_DUNGEON, attacker: team.fighters, defender: monsterIds.map(monsterFighter) };
    const report = battleReport(team.world, battle);
    const win = hasAttackerWon(report);
    // Every other victory brings something to roll for.
    const extra = win && team.state.wins++ % 2 === 0 ? extraReward : undefined;
    team.state.roll = extra && { things: extra, points: new Map() };
    for (const player of team.players) {
      const isHelper = win && !spendTime(player.stateOf(bounty), id);
      player.tell('BOUNTY_FIGHT');
      player.push(Idx.MODULE, Idx.PUSH_BATTLE_RESULT, {
        win,
        teamDungeonId: id,
        battleReport: report,
        dropRewards: win && !isHelper ? player.give(rewards ?? []) : [],
        helpRewards: isHelper ? player.give(helpRewards ?? []) : [],
        extraDropRewards: amountsOf(extra).map(offered),
      });
    }
    team.tellInfo();
    afterFight(team as Team);
    if (castMember(team.captainId)) endWatching(team);
  },
  afterLeaving(team) {
    // Without its captain the team ends, and nobody could answer later.
    if (!team.seatOf(team.captainId)) for (const { id } of team.seats) roll(team, id);
    payWinner(team);
  },
};
teamModes.set(TEAM_DUNGEON, mode as TeamMode);

/** A reward like any other, which nobody has yet. */
function offered(thing: Amount): RewardResult {
  return { _cls_: 'reward.model.RewardResult', ...thing, mail: false, contents: null, source: '' };
}

function isTired(player: Player): boolean {
  return isExhausted(player.stateOf(bounty));
}

function newHunt(id: number): Hunt {
  return { id: knownId(id), wins: 0, roll: undefined };
}

/** Refused at once: the team's fight may run later, when nobody waits for an answer. */
function knownId(id: number): number {
  return TeamDungeonDifficultyConfigLO.has(id) ? id : refuse('悬赏不存在');
}

function rowOf(team: HuntTeam) {
  return TeamDungeonDifficultyConfigLO.get(team.state.id) ?? refuse('悬赏不存在');
}

/** The cast has passed everything, and is never tired. */
function recordOf(team: HuntTeam, id: string): BountyRecord {
  const player = team.playerOf(id);
  if (player) return player.stateOf(bounty);
  return {
    battleTimes: 2,
    helpTimes: 0,
    teamDungeonPasses: TeamDungeonDifficultyConfigLO.getAll().map((row) => row.id),
  };
}

/** False: no attempt was left, and the player has only helped. */
function spendTime(record: BountyRecord, difficultyId: number): boolean {
  record.teamDungeonPasses = [...new Set([...(record.teamDungeonPasses ?? []), difficultyId])];
  if (record.battleTimes <= 0) {
    record.helpTimes++;
    return false;
  }
  record.battleTimes--;
  return true;
}

function endWatching(team: HuntTeam): void {
  team.soon(WATCH_MS, team.captainId, () => {
    team.push(TeamModuleIdx.MODULE, TeamModuleIdx.PUSH_PLAY_FINISH, null);
    team.soon(RESULT_MS, team.captainId, () => startRoll(team));
  });
}

function startRoll(team: HuntTeam): void {
  const { roll: current } = team.state;
  if (!current) return;
  team.push(Idx.MODULE, Idx.PUSH_START_ROLL, null);
  for (const [place, { id }] of team.seats.entries()) {
    if (!team.playerOf(id)) team.soon(3000 + 2000 * place, id, () => roll(team, id));
  }
  // A player who closes the battle's result at the last moment still has the whole time for the roll.
  const patience = 2 * TeamDungeonValueConfigLO.ROLL_ABANDON_TIME + GRACE_SECONDS;
  team.soon(1000 * patience, team.captainId, () => {
    if (team.state.roll === current) endRoll(team);
  });
}

/** Ends a roll: members who have not answered have given up. */
function endRoll(team: HuntTeam): void {
  for (const { id } of team.seats) roll(team, id, true);
}

/** A hired mirror always gives up: nobody is there who could take the reward. */
function roll(team: HuntTeam, id: string, givesUp = isMirror(id)): void {
  const { roll: current } = team.state;
  if (!current || current.points.has(id)) return;
  // Nobody rolls the same as another, so there is one winner.
  const rolled = new Set(current.points.values());
  const points = givesUp ? 0 : anyOf(POINTS.filter((each) => !rolled.has(each)));
  current.points.set(id, points);
  if (givesUp) team.push(Idx.MODULE, Idx.PUSH_GIVEUP_ROLL, id);
  else team.push(Idx.MODULE, Idx.PUSH_ROLL_RESULT, { playerId: id, roll: points });
  payWinner(team);
}

/** Gives the reward to the highest roll, once all members who are still there have answered. */
function payWinner(team: HuntTeam): void {
  const { roll: current } = team.state;
  if (!current || team.seats.some(({ id }) => !current.points.has(id))) return;
  team.state.roll = undefined;
  const pointsOf = ({ id }: TeamSeat) => current.points.get(id) ?? 0;
  const [winner] = [...team.seats].sort((a, b) => pointsOf(b) - pointsOf(a));
  const player = winner && pointsOf(winner) > 0 ? team.playerOf(winner.id) : undefined;
  player?.push(Idx.MODULE, Idx.PUSH_ROLL_OBTAIN_REWARD, player.give(current.things));
}

/** One of the cast looks for members. */
function recruitInChat({ world }: Player): void {
  const team = teamsFor(world, { teamType: TEAM_DUNGEON, dungeonId: 61 })[0] as HuntTeam | undefined;
  const captain = team && castMember(team.captainId);
  if (!captain) return;
  const { dungeonId, difflculty } = rowOf(team);
  const params = { difficulty: `${difflculty}`, singleId: `${dungeonId}`, teamId: `${team.id}` };
  say(world, { ...speakerOf(captain), channel: WORLD_CHANNEL, content: '', type: TEAM_DUNGEON, params });
}
