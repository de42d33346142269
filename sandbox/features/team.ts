import type { TeamCommands } from '#features/team/records';
import type { TeamType } from '#features/team/TeamType';
import type { Id } from '#framework/requests/Commands';
import { TeamModuleIdx as Idx } from '#net/protocol/TeamModuleIdx';
import { castMember, castNear } from '../cast/cast';
import { bare, feature, refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { answerInvitation, apply, invite, leadTeam, leave, remind, removeMember } from '../teams/castInTeams';
import { mirrorOf, type Team } from '../teams/Team';
import { ledTeam, ownTeam, teamOf, teamsFor, teamsOf } from '../teams/teams';
import { baseVoOf } from './player';

const MIRRORS = 8;
/** How long it takes until a captain of the cast has decided. */
const ANSWER_MS = 2000;

/** Requests for teams of every kind; what a battle is worth, the modes know. */
export default feature<{ isInvited: boolean }, TeamCommands>({
  module: Idx.MODULE,
  state: () => ({ isInvited: false }),
  loginData: () => undefined,
  answers: {
    [Idx.SEARCH_TEAM]: (_state, { teamType, teamId, teamName }, { world }) =>
      teamsOf(world, teamType).find(({ id, name }) => id === teamId || name === teamName)?.record ?? null,
    [Idx.REFRESH_TEAM_LIST](state, { refreshIParam }, player) {
      const teams = teamsFor(player.world, refreshIParam);
      const host = teams.find(({ isFull, players }) => !isFull && players.length === 0);
      if (host && !state.isInvited && !teamOf(player, refreshIParam.teamType)) {
        state.isInvited = true;
        host.soon(ANSWER_MS, host.captainId, () => invite(host, player));
      }
      return teams.map(({ record }) => record);
    },
    [Idx.GET_TEAM_INFO]: (_state, { teamType }, player) => teamOf(player, teamType)?.record ?? null,
    [Idx.JOIN_AUTO_TEAM](_state, { teamType, refreshIParam }, player) {
      mustBeAlone(player, teamType);
      const team = teamsFor(player.world, refreshIParam).find(({ isFull }) => !isFull) ?? refuse('暂无可加入的队伍');
      enter(team, player);
    },
    [Idx.MATCH_MEMBER]: (_state, { teamType }, player) => void ownTeam(player, teamType),

    [Idx.APPLY](_state, { teamType, teamId }, player) {
      mustBeAlone(player, teamType);
      const team = find(player.world, teamType, teamId);
      if (team.isFull) refuse('队伍已满');
      if (team.playerOf(team.captainId)) apply(team, player.id);
      else {
        team.soon(ANSWER_MS, team.captainId, () => {
          if (!team.isFull && !teamOf(player, teamType)) enter(team, player);
          else player.push(Idx.MODULE, Idx.PUSH_REFUSE, { teamType, teamId });
        });
      }
      return bare(0);
    },
    [Idx.GET_APPLY_LIST](_state, { teamType }, player) {
      const team = ledTeam(player, teamType);
      return { applyPlayers: [...team.applicants].map((id) => team.baseVoOf(id)) };
    },
    [Idx.AGREE](_state, { teamType, applyIds }, player) {
      const team = ledTeam(player, teamType);
      if (team.isFull) refuse('队伍已满');
      for (const id of applyIds) {
        const applicant = team.playerOf(id);
        if (applicant && teamOf(applicant, teamType)) team.applicants.delete(`${id}`);
      }
      const isWaiting = (id: Id) => team.applicants.has(`${id}`);
      if (!applyIds.some(isWaiting)) refuse('对方已加入其他队伍');
      // When the last free seat is taken the others are sent away, so each one is asked about again.
      for (const id of applyIds) if (isWaiting(id)) team.join(id);
      return bare(0);
    },
    [Idx.REFUSE](_state, { teamType, applyIds }, player) {
      ledTeam(player, teamType).turnAway(applyIds);
      return bare(0);
    },
    [Idx.SET_AUTO_AGREE](_state, { teamType, isAutoAgree }, player) {
      ledTeam(player, teamType).autoAgree = isAutoAgree;
      return bare(0);
    },

    [Idx.INVITE](_state, { teamType, targetId }, player) {
      const team = ownTeam(player, teamType);
      const friend = team.playerOf(targetId);
      if (friend) invite(team, friend);
      else answerInvitation(team, targetId);
      return bare(0);
    },
    [Idx.AGREE_INVITE](_state, { teamType, teamId }, player) {
      mustBeAlone(player, teamType);
      enter(find(player.world, teamType, teamId), player);
      return bare(0);
    },
    [Idx.REFUSE_INVITE](_state, { teamType, teamId }, player) {
      const team = find(player.world, teamType, teamId);
      team.playerOf(team.captainId)?.push(Idx.MODULE, Idx.PUSH_REFUSE_INVITE, {
        teamType,
        requestPlayer: baseVoOf(player),
      });
      return bare(0);
    },
    [Idx.GET_INVITE_MIRROR]: (_state, _args, player) =>
      castNear(baseVoOf(player).level, MIRRORS).map(({ baseVo }) => baseVo),
    [Idx.INVITE_MIRROR](_state, { teamType, targetId }, player) {
      if (!castMember(targetId)) refuse('查无此人');
      ledTeam(player, teamType).join(mirrorOf(targetId));
    },

    [Idx.QUIT_TEAM](_state, { teamType }, player) {
      leave(ownTeam(player, teamType), player.id);
      return bare(0);
    },
    [Idx.PROPOSE_MEMBER]: (_state, { teamType, targetId }, player) => removeMember(ledTeam(player, teamType), targetId),
    [Idx.CHANGE_CAPTAIN](_state, { teamType, targetId }, player) {
      const team = ledTeam(player, teamType);
      if (!team.seatOf(targetId)) refuse('队员已经离开');
      team.captainId = `${targetId}`;
      team.tell(Idx.PUSH_TEAM_CHANGE_CAPTAIN, { captainId: targetId }, player.id);
      team.setReady(player.id, true);
      leadTeam(team);
      return bare(0);
    },
    [Idx.CHANGE_POSITION](_state, { teamType, position2PlayerId }, player) {
      const team = ledTeam(player, teamType);
      for (const [position, id] of Object.entries(position2PlayerId)) {
        const seat = team.seatOf(id);
        if (!seat) continue;
        // Somebody may have taken the position since the captain looked.
        const other = team.seats.find((each) => each.position === Number(position));
        if (other) other.position = seat.position;
        seat.position = Number(position);
      }
      team.tell(Idx.PUSH_CHANGE_POSITION, { position2PlayerId });
    },
    [Idx.READY]: (_state, { teamType }, player) => ownTeam(player, teamType).setReady(player.id, true),
    [Idx.CANCEL_READY]: (_state, { teamType }, player) => ownTeam(player, teamType).setReady(player.id, false),
    [Idx.NOTIFY_MEMBER_READY]: (_state, { teamType }, player) => remind(ledTeam(player, teamType)),
    [Idx.PLAY_FINISH](_state, { teamType }, player) {
      ownTeam(player, teamType).push(Idx.MODULE, Idx.PUSH_PLAY_FINISH, null, player.id);
    },
  },
});

function find(world: GameWorld, type: TeamType, teamId: number): Team {
  return teamsOf(world, type).find(({ id }) => id === teamId) ?? refuse('队伍不存在');
}

function mustBeAlone(player: Player, type: TeamType): void {
  if (teamOf(player, type)) refuse('已在队伍中');
}

/** The player joins a team that the cast leads, or that has invited them. */
function enter(team: Team, player: Player): void {
  team.join(player.id);
  leadTeam(team);
}
