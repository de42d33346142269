import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { StringUtil } from '#framework/StringUtil';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { TeamModuleIdx as Idx } from '#net/protocol/TeamModuleIdx';
import type { TeamInvitation, TeamQuery, TeamRecord } from './records';
import type { TeamBaseModule } from './TeamBaseModule';
import { TeamFacade } from './TeamFacade';
import { TeamModule } from './TeamModule';
import { TeamRecordType } from './TeamModuleRecords';
import type { TeamType } from './TeamType';
import { TeamVo } from './TeamVo';

/** What happens to teams. Requests name their mode, and replies and pushes go to its model. */
@SingletonM
export class TeamNetCmd extends TeamFacade {
  declare static readonly ins: TeamNetCmd;

  /** Finds a team by its number or its name. Gives nothing without a reply, and a `team` of null when there is none. */
  async searchTeam({ teamType }: TeamBaseModule, text: string): Promise<{ team: TeamVo | null } | undefined> {
    const teamId = StringUtil.fastCheckIsNumber(text) ? Number(text) : null;
    const reply = await this.netSearch.ask(teamType, teamId, text);
    return reply && { team: reply.content ? new TeamVo(reply.content) : null };
  }

  /** Nothing comes back after a refusal. */
  async getTeamList(query: TeamQuery): Promise<TeamVo[] | undefined> {
    const reply = await this.netRefreshList.ask(query);
    return (
      reply && (reply.content ?? []).map((record) => new TeamVo(record)).filter((team) => team.getMembers().length > 0)
    );
  }

  apply(mode: TeamBaseModule, teamId: number): void {
    this.netApply(mode.teamType, teamId, () => mode.recordMap.add(TeamRecordType.APPLY, teamId));
  }

  /** The server chooses the team. */
  joinAutoTeam(query: TeamQuery): void {
    this.netJoinAutoTeam(query.teamType, query);
  }

  matchMember({ teamType }: TeamBaseModule): void {
    this.netMatchMember(teamType, () => {});
  }

  quitTeam(mode: TeamBaseModule, onDone?: () => void): void {
    this.netQuit(mode.teamType, () => {
      mode.leaveTeam();
      onDone?.();
    });
  }

  getApplyList(mode: TeamBaseModule): void {
    this.netGetApplyList(mode.teamType, (content) => mode.onGetApplyList(content?.applyPlayers ?? []));
  }

  /** After a refusal the list shows who still waits. */
  agree(mode: TeamBaseModule, ids: Id[]): void {
    const onDone = () => mode.onAnswered(ids, TeamRecordType.ACCEPT);
    this.netAgree(mode.teamType, ids, onDone, () => this.getApplyList(mode));
  }

  refuse(mode: TeamBaseModule, ids: Id[]): void {
    this.netRefuse(mode.teamType, ids, () => mode.onAnswered(ids, TeamRecordType.REFUSE));
  }

  setAutoAgree(mode: TeamBaseModule, isOn: boolean): void {
    this.netSetAutoAgree(mode.teamType, isOn, () => mode.onSetAutoAgreeApply(isOn));
  }

  invite(mode: TeamBaseModule, friendId: Id): void {
    mode.pauseInvites(friendId);
    this.netInvite(mode.teamType, 'FRIEND', friendId, () => mode.recordMap.add(TeamRecordType.INVITE, friendId));
  }

  /** `onFailed`: the team is full or no more. */
  agreeInvite(mode: TeamBaseModule, teamId: number, onFailed?: () => void): void {
    const onDone = () => mode.onInvitationAnswered(teamId, TeamRecordType.ACCEPT);
    this.netAgreeInvite(mode.teamType, teamId, onDone, () => dropInvitation(mode, teamId, onFailed));
  }

  /** Whatever the server says to it, the player isn't asked again. */
  refuseInvite(mode: TeamBaseModule, teamId: number, onDone?: () => void): void {
    const drop = () => dropInvitation(mode, teamId, onDone);
    this.netRefuseInvite(mode.teamType, teamId, drop, drop);
  }

  changeCaptain(mode: TeamBaseModule, id: Id): void {
    this.netChangeCaptain(id, mode.teamType, () => mode.onChangeCaptain(id, false));
  }

  /** Players whose mirrors can be hired. Nothing comes back after a refusal. */
  async getInviteMirror({ teamType }: TeamBaseModule): Promise<PlayerBaseVo[] | undefined> {
    const reply = await this.netGetInviteMirror.ask(teamType);
    return reply && (reply.content ?? []);
  }

  @PushNetCmd(Idx.PUSH_INVITE)
  pushInvite(invitation: TeamInvitation): void {
    TeamModule.ins.get(invitation.teamType)?.onInvited(invitation);
  }

  @PushNetCmd(Idx.PUSH_REFUSE_INVITE)
  pushRefuseInvite({ teamType, requestPlayer }: OfType & { requestPlayer: PlayerBaseVo }): void {
    TeamModule.ins.get(teamType)?.recordMap.remove(TeamRecordType.INVITE, requestPlayer.id);
  }

  @PushNetCmd(Idx.PUSH_APPLY)
  pushApply({ teamType, applyPlayer }: OfType & { applyPlayer: PlayerBaseVo }): void {
    TeamModule.ins.get(teamType)?.onApply(applyPlayer);
  }

  /** The player is in a team, in whatever way that came about. */
  @PushNetCmd(Idx.PUSH_AGREE)
  pushAgree(record: TeamRecord): void {
    TeamModule.ins.get(record.teamType)?.enterTeam(record);
  }

  @PushNetCmd(Idx.PUSH_REFUSE)
  pushRefuse({ teamType, teamId }: OfType & { teamId: number }): void {
    TeamModule.ins.get(teamType)?.recordMap.remove(TeamRecordType.APPLY, teamId);
  }

  @PushNetCmd(Idx.PUSH_TEAM_INFO_UPDATE)
  pushTeamInfoUpdate(record: TeamRecord): void {
    const mode = TeamModule.ins.get(record.teamType);
    if (mode?.team) mode.enterTeam(record);
  }

  @PushNetCmd(Idx.PUSH_UPDATE_MODULE_INFO)
  pushUpdateModuleInfo({ teamType, moduleInfo }: OfType & { moduleInfo: unknown }): void {
    TeamModule.ins.get(teamType)?.onUpdateModuleInfo(moduleInfo);
  }

  /** While the player's own team isn't known yet, newcomers are passed over: its record will hold them. */
  @PushNetCmd(Idx.PUSH_JOIN_TEAM)
  pushJoinTeam({ teamType, position, playerBaseVo }: OfType & { position: number; playerBaseVo: PlayerBaseVo }): void {
    TeamModule.ins.get(teamType)?.onMemberJoin(position, playerBaseVo);
  }

  @PushNetCmd(Idx.PUSH_QUIT_TEAM)
  pushQuitTeam({ teamType, playerId }: OfPlayer): void {
    TeamModule.ins.get(teamType)?.onMemberQuit(playerId);
  }

  @PushNetCmd(Idx.PUSH_PROPOSE_MEMBER)
  pushProposeMember({ teamType, targetId }: OfType & { targetId: Id }): void {
    TeamModule.ins.get(teamType)?.onMemberRemoved(targetId);
  }

  @PushNetCmd(Idx.PUSH_DISBAND)
  pushDisband(teamType: TeamType): void {
    TeamModule.ins.get(teamType)?.onDisband();
  }

  @PushNetCmd(Idx.PUSH_TEAM_CHANGE_CAPTAIN)
  pushTeamChangeCaptain({ teamType, captainId }: OfType & { captainId: Id }): void {
    TeamModule.ins.get(teamType)?.onChangeCaptain(captainId);
  }

  @PushNetCmd(Idx.PUSH_CHANGE_POSITION)
  pushChangePosition({ teamType, position2PlayerId }: OfType & { position2PlayerId: Record<number, Id> }): void {
    TeamModule.ins.get(teamType)?.onMemberChangePosition(position2PlayerId);
  }

  @PushNetCmd(Idx.PUSH_READY)
  pushReady({ teamType, playerId }: OfPlayer): void {
    TeamModule.ins.get(teamType)?.onMemberReadyState(playerId, true);
  }

  @PushNetCmd(Idx.PUSH_CANCEL_READY)
  pushCancelReady({ teamType, playerId }: OfPlayer): void {
    TeamModule.ins.get(teamType)?.onMemberReadyState(playerId, false);
  }

  @PushNetCmd(Idx.PUSH_NOTIFY_MEMBER_READY)
  pushNotifyMemberReady(teamType: TeamType): void {
    TeamModule.ins.get(teamType)?.onPushNotifyMemberReady();
  }

  /** This push doesn't say for which kind of team it is. */
  @PushNetCmd(Idx.PUSH_PLAY_FINISH)
  pushPlayFinish(): void {
    for (const mode of TeamModule.ins.all) if (mode.team) mode.onPlayFinish();
  }
}

function dropInvitation(mode: TeamBaseModule, teamId: number, then?: () => void): void {
  mode.onInvitationAnswered(teamId, TeamRecordType.REFUSE);
  then?.();
}

interface OfType {
  teamType: TeamType;
}

interface OfPlayer extends OfType {
  playerId: Id;
}
