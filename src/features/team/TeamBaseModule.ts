import { App } from '#framework/App';
import { Dictionary } from '#framework/core/Dictionary';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import type { TeamInvitation, TeamRecord } from './records';
import { TeamModule } from './TeamModule';
import { TeamModuleRecords, TeamRecordType } from './TeamModuleRecords';
import { TeamMsg } from './TeamMsg';
import { TeamNetCmd } from './TeamNetCmd';
import type { TeamType } from './TeamType';
import { TeamVo } from './TeamVo';

/** A pause of ten seconds, of which the last isn't waited for. */
const INVITE_PAUSE_MS = 9000;

/**
 * Base of a mode that is played in teams: the player's team, who wants to join it, and who has invited the player.
 * `Info` is what the server tells of the mode in each team's record.
 */
export abstract class TeamBaseModule<Info = unknown> extends BaseModule {
  /** The player's own. */
  team: TeamVo<Info> | undefined;
  /** Players who wait for the captain's answer. */
  readonly applyMap = new Dictionary<PlayerBaseVo>();
  /** The invitations by their team. A member of a team has none. */
  readonly inviteMap = new Dictionary<TeamInvitation>();
  readonly recordMap = new TeamModuleRecords(() => this.announce());
  /** The time until which another invitation to a friend has to wait. */
  private readonly invitePauses = new Map<string, number>();

  /** The button of a listed team, before and after applying. Without `applied`, dots show that the player waits. */
  readonly joinTexts: Readonly<{ apply: string; applied?: string }> = { apply: '申请' };

  /** Whether members have to get ready for each battle. */
  readonly hasReadyCheck: boolean = true;

  constructor(readonly teamType: TeamType) {
    super();
    TeamModule.ins.addModule(this);
  }

  /** Asks for the player's team anew, for `onEnterGame`. The reply replaces all that was known before. */
  async syncTeamInfo(): Promise<void> {
    const reply = await TeamNetCmd.ins.netGetTeamInfo.ask(this.teamType);
    if (!reply) return;
    // An application may have been refused without a line: the player can apply again.
    this.recordMap.clear();
    if (reply.content) this.enterTeam(reply.content);
    else if (this.team) this.leaveTeam();
    if (this.team?.isCaptain) TeamNetCmd.ins.getApplyList(this);
  }

  /** Whether the player may join or found a team now. It says why not. */
  canJoin(): boolean {
    return true;
  }

  /** What keeps the player from founding a team, once it has a name. */
  whyNotCreate(): string | undefined {
    return undefined;
  }

  /** What a list says of where the team stands. */
  describe(_team: TeamVo): string {
    return '';
  }

  /** 0: the friend can be invited. */
  invitePauseOf(friendId: Id): number {
    const until = this.invitePauses.get(`${friendId}`) ?? 0;
    return until > TimerMgr.time ? until : 0;
  }

  /** After a battle all have to get ready again. */
  protected cancelReadyState(): void {
    if (this.team) this.team.vo.readyIds = [];
    this.announce();
  }

  // What a mode answers to changes of its team.

  /** The player has another team or none, or the team's `info` has changed. */
  protected onTeamChange(): void {}

  /** The player has left, was removed, or the team is no more. */
  protected onTeamLost(): void {}

  protected onMemberLeft(_id: Id): void {}

  /** The captain wants the player to get ready. */
  onPushNotifyMemberReady(): void {}

  /** The captain has seen the end of the battle. */
  onPlayFinish(): void {}

  // What the server tells. `TeamNetCmd` calls these.

  enterTeam(record: TeamRecord): void {
    if (this.team && this.team.teamId !== record.teamId) this.leaveTeam();
    this.team = new TeamVo(record as TeamRecord<Info>);
    this.inviteMap.clear();
    this.change();
  }

  leaveTeam(): void {
    this.team = undefined;
    this.recordMap.clear();
    this.onTeamLost();
    this.change();
  }

  onDisband(): void {
    if (!this.team) return;
    App.tips.toast('队伍已解散');
    this.leaveTeam();
  }

  onUpdateModuleInfo(info: Info): void {
    if (!this.team) return;
    this.team.vo.moduleInfo = info;
    this.change();
  }

  onMemberJoin(position: number, player: PlayerBaseVo): void {
    if (!this.team) return;
    this.applyMap.removeByKey(`${player.id}`);
    this.recordMap.remove(TeamRecordType.ACCEPT, player.id);
    this.team.add(position, player);
    const isSelf = isSameId(player.id, PlayerModule.ins.id);
    App.tips.toast(isSelf ? `已加入队伍：${this.team.teamName}` : `${player.name}已加入队伍`);
    this.announce();
  }

  onMemberQuit(id: Id): void {
    if (!this.team) return;
    this.team.removeMember(id);
    this.recordMap.remove(TeamRecordType.ACCEPT, id);
    this.onMemberLeft(id);
    this.announce();
  }

  onMemberRemoved(id: Id): void {
    if (!this.team) return;
    if (isSameId(id, PlayerModule.ins.id)) {
      App.tips.toast('被踢出队伍');
      this.leaveTeam();
      return;
    }
    const { name } = this.team.getMemberById(id) ?? {};
    if (name) App.tips.toast(this.team.isCaptain ? `你已将${name}踢出队伍` : `${name}被踢出队伍`);
    this.onMemberQuit(id);
  }

  onMemberReadyState(id: Id, isReady: boolean): void {
    this.team?.changeMemberReadyState(id, isReady);
    this.announce();
  }

  onMemberChangePosition(position2PlayerId: Record<number, Id>): void {
    this.team?.updateMemberPosition(position2PlayerId);
    this.announce();
  }

  onChangeCaptain(id: Id, isTold = true): void {
    if (!this.team) return;
    this.team.vo.captainId = id;
    const captain = this.team.getCaptain();
    if (isTold && captain) App.tips.toast(`队长移交给${captain.name}`);
    if (this.team.isCaptain) TeamNetCmd.ins.getApplyList(this);
    this.change();
  }

  onSetAutoAgreeApply(isOn: boolean): void {
    if (this.team) this.team.vo.autoAgree = isOn;
    this.announce();
  }

  /** The reply may come after the player has ceased to lead. */
  onGetApplyList(players: readonly PlayerBaseVo[]): void {
    if (!this.team?.isCaptain) return;
    this.applyMap.clear();
    for (const player of players) this.applyMap.push(`${player.id}`, player);
    this.announce();
  }

  /** A player who was refused may apply again, and so may one who was accepted but went elsewhere. */
  onApply(player: PlayerBaseVo): void {
    if (!this.team?.isCaptain) return;
    this.applyMap.push(`${player.id}`, player);
    for (const answer of [TeamRecordType.REFUSE, TeamRecordType.ACCEPT]) this.recordMap.remove(answer, player.id);
    this.announce();
  }

  onAnswered(ids: readonly Id[], answer: TeamRecordType): void {
    for (const id of ids) this.applyMap.removeByKey(`${id}`);
    this.recordMap.add(answer, ...ids);
  }

  onInvited(invitation: TeamInvitation): void {
    if (this.team) return;
    this.inviteMap.push(`${invitation.teamId}`, invitation);
    this.announce();
  }

  onInvitationAnswered(teamId: number, answer: TeamRecordType): void {
    this.inviteMap.removeByKey(`${teamId}`);
    this.recordMap.add(answer, teamId);
  }

  pauseInvites(friendId: Id): void {
    this.invitePauses.set(`${friendId}`, TimerMgr.time + INVITE_PAUSE_MS);
  }

  /** Called after every change. Only the captain keeps a list of applicants. */
  private change(): void {
    if (!this.team?.isCaptain) this.applyMap.clear();
    this.onTeamChange();
    this.announce();
  }

  private announce(): void {
    this.updateModel(TeamMsg.UPDATE_TEAM);
  }
}
