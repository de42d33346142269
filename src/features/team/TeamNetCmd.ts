import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { StringUtil } from '#framework/StringUtil';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { TeamModuleIdx as Idx } from '#net/protocol/TeamModuleIdx';
import type { TeamInvitation, TeamQuery, TeamRecord } from './records';
import { Team } from './Team';
import type { TeamBaseModule } from './TeamBaseModule';
import { TeamFacade } from './TeamFacade';
import { TeamModes } from './TeamModes';
import { TeamRecordType } from './TeamRecords';
import type { TeamType } from './TeamType';

/** What happens to teams. Requests name their mode, and replies and pushes go to its model. */
@SingletonM
export class TeamNetCmd extends TeamFacade {
  declare static readonly ins: TeamNetCmd;

  /** By its number or its name. Without a reply nothing comes back, without such a team a `team` of null. */
  async search({ teamType }: TeamBaseModule, text: string): Promise<{ team: Team | null } | undefined> {
    const teamId = StringUtil.fastCheckIsNumber(text) ? Number(text) : null;
    const reply = await this.netSearch.ask(teamType, teamId, text);
    return reply && { team: reply.content ? new Team(reply.content) : null };
  }

  /** Nothing comes back after a refusal. */
  async getTeams(query: TeamQuery): Promise<Team[] | undefined> {
    const reply = await this.netRefreshList.ask(query);
    return reply && (reply.content ?? []).map((record) => new Team(record)).filter(({ members }) => members.length > 0);
  }

  apply(mode: TeamBaseModule, teamId: number): void {
    this.netApply(mode.teamType, teamId, () => mode.records.add(TeamRecordType.APPLY, teamId));
  }

  /** The server chooses the team. */
  joinAny(query: TeamQuery): void {
    this.netJoinAutoTeam(query.teamType, query);
  }

  matchMember({ teamType }: TeamBaseModule): void {
    this.netMatchMember(teamType, () => {});
  }

  quit(mode: TeamBaseModule, onDone?: () => void): void {
    this.netQuit(mode.teamType, () => {
      mode.leaveTeam();
      onDone?.();
    });
  }

  getApplicants(mode: TeamBaseModule): void {
    this.netGetApplyList(mode.teamType, (content) => mode.setApplicants(content?.applyPlayers ?? []));
  }

  agree(mode: TeamBaseModule, ids: Id[]): void {
    this.netAgree(mode.teamType, ids, () => mode.onAnswered(ids, TeamRecordType.ACCEPT));
  }

  refuse(mode: TeamBaseModule, ids: Id[]): void {
    this.netRefuse(mode.teamType, ids, () => mode.onAnswered(ids, TeamRecordType.REFUSE));
  }

  setAutoAgree(mode: TeamBaseModule, isOn: boolean): void {
    this.netSetAutoAgree(mode.teamType, isOn, () => mode.onAutoAgree(isOn));
  }

  inviteFriend(mode: TeamBaseModule, friendId: Id): void {
    mode.pauseInvites(friendId);
    this.netInvite(mode.teamType, 'FRIEND', friendId, () => mode.records.add(TeamRecordType.INVITE, friendId));
  }

  agreeInvite(mode: TeamBaseModule, teamId: number): void {
    this.netAgreeInvite(mode.teamType, teamId, () => mode.onInvitationAnswered(teamId, TeamRecordType.ACCEPT));
  }

  refuseInvite(mode: TeamBaseModule, teamId: number, onDone?: () => void): void {
    this.netRefuseInvite(mode.teamType, teamId, () => {
      mode.onInvitationAnswered(teamId, TeamRecordType.REFUSE);
      onDone?.();
    });
  }

  changeCaptain(mode: TeamBaseModule, id: Id): void {
    this.netChangeCaptain(mode.teamType, id, () => mode.onCaptain(id, false));
  }

  /** Players whose mirrors can be hired. */
  async getMirrors({ teamType }: TeamBaseModule): Promise<PlayerBaseVo[]> {
    return (await this.netGetInviteMirror.ask(teamType))?.content ?? [];
  }

  @PushNetCmd(Idx.PUSH_INVITE)
  pushInvite(invitation: TeamInvitation): void {
    TeamModes.ins.get(invitation.teamType)?.onInvited(invitation);
  }

  @PushNetCmd(Idx.PUSH_REFUSE_INVITE)
  pushRefuseInvite({ teamType, requestPlayer }: OfType & { requestPlayer: PlayerBaseVo }): void {
    TeamModes.ins.get(teamType)?.records.remove(TeamRecordType.INVITE, requestPlayer.id);
  }

  @PushNetCmd(Idx.PUSH_APPLY)
  pushApply({ teamType, applyPlayer }: OfType & { applyPlayer: PlayerBaseVo }): void {
    TeamModes.ins.get(teamType)?.onApply(applyPlayer);
  }

  /** The player is in a team, by whatever road. */
  @PushNetCmd(Idx.PUSH_AGREE)
  pushAgree(record: TeamRecord): void {
    TeamModes.ins.get(record.teamType)?.enterTeam(record);
  }

  @PushNetCmd(Idx.PUSH_REFUSE)
  pushRefuse({ teamType, teamId }: OfType & { teamId: number }): void {
    TeamModes.ins.get(teamType)?.records.remove(TeamRecordType.APPLY, teamId);
  }

  @PushNetCmd(Idx.PUSH_TEAM_INFO_UPDATE)
  pushTeamInfoUpdate(record: TeamRecord): void {
    const mode = TeamModes.ins.get(record.teamType);
    if (mode?.team) mode.enterTeam(record);
  }

  @PushNetCmd(Idx.PUSH_UPDATE_MODULE_INFO)
  pushUpdateModuleInfo({ teamType, moduleInfo }: OfType & { moduleInfo: unknown }): void {
    TeamModes.ins.get(teamType)?.onInfo(moduleInfo);
  }

  /** Before the player's own team is known nobody joins it: its record will hold them. */
  @PushNetCmd(Idx.PUSH_JOIN_TEAM)
  pushJoinTeam({ teamType, position, playerBaseVo }: OfType & { position: number; playerBaseVo: PlayerBaseVo }): void {
    TeamModes.ins.get(teamType)?.onMemberJoin(position, playerBaseVo);
  }

  @PushNetCmd(Idx.PUSH_QUIT_TEAM)
  pushQuitTeam({ teamType, playerId }: OfPlayer): void {
    TeamModes.ins.get(teamType)?.onMemberQuit(playerId);
  }

  @PushNetCmd(Idx.PUSH_PROPOSE_MEMBER)
  pushProposeMember({ teamType, targetId }: OfType & { targetId: Id }): void {
    TeamModes.ins.get(teamType)?.onMemberRemoved(targetId);
  }

  @PushNetCmd(Idx.PUSH_DISBAND)
  pushDisband(teamType: TeamType): void {
    TeamModes.ins.get(teamType)?.onDisband();
  }

  @PushNetCmd(Idx.PUSH_TEAM_CHANGE_CAPTAIN)
  pushTeamChangeCaptain({ teamType, captainId }: OfType & { captainId: Id }): void {
    TeamModes.ins.get(teamType)?.onCaptain(captainId);
  }

  @PushNetCmd(Idx.PUSH_CHANGE_POSITION)
  pushChangePosition({ teamType, position2PlayerId }: OfType & { position2PlayerId: Record<number, Id> }): void {
    TeamModes.ins.get(teamType)?.onPositions(position2PlayerId);
  }

  @PushNetCmd(Idx.PUSH_READY)
  pushReady({ teamType, playerId }: OfPlayer): void {
    TeamModes.ins.get(teamType)?.onReady(playerId, true);
  }

  @PushNetCmd(Idx.PUSH_CANCEL_READY)
  pushCancelReady({ teamType, playerId }: OfPlayer): void {
    TeamModes.ins.get(teamType)?.onReady(playerId, false);
  }

  @PushNetCmd(Idx.PUSH_NOTIFY_MEMBER_READY)
  pushNotifyMemberReady(teamType: TeamType): void {
    TeamModes.ins.get(teamType)?.onReadyAsked();
  }

  /** It doesn't say of which kind of team. */
  @PushNetCmd(Idx.PUSH_PLAY_FINISH)
  pushPlayFinish(): void {
    for (const mode of TeamModes.ins.all) if (mode.team) mode.onPlayFinish();
  }
}

interface OfType {
  teamType: TeamType;
}

interface OfPlayer extends OfType {
  playerId: Id;
}
