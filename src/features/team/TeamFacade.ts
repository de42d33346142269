import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { TeamModuleIdx as Idx } from '#net/protocol/TeamModuleIdx';
import type { TeamCommands } from './records';

/** The requests that all modes with teams share. */
export class TeamFacade extends BaseNetModule<TeamCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** One lock for all ways into a team. */
  private readonly joinLock = new RequestLock();
  /** The next applicant takes the place under the finger. */
  private readonly answerLock = new RequestLock({ changesButton: true });

  readonly netSearch = this.command(
    Idx.SEARCH_TEAM,
    ['teamType', 'teamId', 'teamName'],
    new RequestLock({ busyText: '正在搜索中，请稍后' }),
  );
  readonly netRefreshList = this.command(Idx.REFRESH_TEAM_LIST, ['refreshIParam']);
  readonly netInvite = this.command(Idx.INVITE, ['teamType', 'inviteType', 'targetId']);
  readonly netRefuseInvite = this.command(Idx.REFUSE_INVITE, ['teamType', 'teamId']);
  readonly netAgreeInvite = this.command(Idx.AGREE_INVITE, ['teamType', 'teamId'], this.joinLock);
  readonly netApply = this.command(Idx.APPLY, ['teamType', 'teamId'], this.joinLock);
  readonly netGetApplyList = this.question(Idx.GET_APPLY_LIST, ['teamType']);
  readonly netAgree = this.command(Idx.AGREE, ['teamType', 'applyIds'], this.answerLock);
  readonly netRefuse = this.command(Idx.REFUSE, ['teamType', 'applyIds'], this.answerLock);
  readonly netSetAutoAgree = this.command(Idx.SET_AUTO_AGREE, ['teamType', 'isAutoAgree'], new RequestLock());
  readonly netQuit = this.command(Idx.QUIT_TEAM, ['teamType'], new RequestLock({ busyText: '队伍退出中...' }));
  readonly netChangePosition = this.command(Idx.CHANGE_POSITION, ['teamType', 'position2PlayerId']);
  readonly netReady = this.command(Idx.READY, ['teamType']);
  readonly netCancelReady = this.command(Idx.CANCEL_READY, ['teamType']);
  readonly netProposeMember = this.command(Idx.PROPOSE_MEMBER, ['teamType', 'targetId']);
  readonly netMatchMember = this.command(
    Idx.MATCH_MEMBER,
    ['teamType'],
    new RequestLock({ busyText: '正在匹配中...' }),
  );
  readonly netGetTeamInfo = this.question(Idx.GET_TEAM_INFO, ['teamType']);
  readonly netNotifyMemberReady = this.command(Idx.NOTIFY_MEMBER_READY, ['teamType'], new RequestLock());
  readonly netPlayFinish = this.command(Idx.PLAY_FINISH, ['teamType']);
  readonly netChangeCaptain = this.command(Idx.CHANGE_CAPTAIN, ['targetId', 'teamType'], new RequestLock());
  readonly netGetInviteMirror = this.command(Idx.GET_INVITE_MIRROR, ['teamType']);
  readonly netInviteMirror = this.command(Idx.INVITE_MIRROR, ['teamType', 'targetId'], new RequestLock());
  readonly netJoinAutoTeam = this.command(Idx.JOIN_AUTO_TEAM, ['teamType', 'refreshIParam'], this.joinLock);
}
