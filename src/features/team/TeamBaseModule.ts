import { App } from '#framework/App';
import { Dictionary } from '#framework/core/Dictionary';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import type { TeamInvitation, TeamRecord } from './records';
import { Team } from './Team';
import { TeamModes } from './TeamModes';
import { TeamMsg } from './TeamMsg';
import { TeamNetCmd } from './TeamNetCmd';
import { TeamRecords, TeamRecordType } from './TeamRecords';
import type { TeamType } from './TeamType';

const INVITE_PAUSE_MS = 10_000;

/**
 * Base of a mode that is played in teams: the player's team, who wants to join it, and who has invited the player.
 * `Info` is what the server tells of the mode in each team's record.
 */
export abstract class TeamBaseModule<Info = unknown> extends BaseModule {
  /** The player's own. */
  team: Team<Info> | undefined;
  /** Players who wait for the captain's answer. */
  readonly applicants = new Dictionary<PlayerBaseVo>();
  /** By the team. A member of a team has none. */
  readonly invitations = new Dictionary<TeamInvitation>();
  readonly records = new TeamRecords(() => this.announce());
  /** By the friend, until when another invitation has to wait. */
  private readonly invitePauses = new Map<string, number>();

  /** Whether members have to get ready for each battle. */
  readonly hasReadyCheck: boolean = true;

  constructor(readonly teamType: TeamType) {
    super();
    TeamModes.ins.add(this);
  }

  /** For `onEnterGame`: the reply is the truth, whatever was known before. */
  async syncTeam(): Promise<void> {
    const reply = await TeamNetCmd.ins.netGetTeamInfo.ask(this.teamType);
    if (!reply) return;
    if (reply.content) this.enterTeam(reply.content);
    else if (this.team) this.leaveTeam();
    if (this.team?.isCaptain) TeamNetCmd.ins.getApplicants(this);
  }

  /** Whether the player may join or found a team now. It says why not. */
  canJoin(): boolean {
    return true;
  }

  /** What a list says of where the team stands. */
  describe(_team: Team): string {
    return '';
  }

  /** 0: the friend can be invited. */
  invitePauseOf(friendId: Id): number {
    const until = this.invitePauses.get(`${friendId}`) ?? 0;
    return until > TimerMgr.time ? until : 0;
  }

  /** After a battle all have to get ready again. */
  protected cancelReady(): void {
    if (this.team) this.team.record.readyIds = [];
    this.announce();
  }

  // What a mode answers to changes of its team.

  /** It is another team, or none, or its `info` has changed. */
  protected onTeamChange(): void {}

  /** The player has left, was removed, or the team is no more. */
  protected onTeamLost(): void {}

  protected onMemberLeft(_id: Id): void {}

  /** The captain wants the player to get ready. */
  onReadyAsked(): void {}

  /** The captain has seen the end of the battle. */
  onPlayFinish(): void {}

  // What the server tells. `TeamNetCmd` calls these.

  enterTeam(record: TeamRecord): void {
    if (this.team && this.team.id !== record.teamId) this.leaveTeam();
    this.team = new Team(record as TeamRecord<Info>);
    this.invitations.clear();
    this.change();
  }

  leaveTeam(): void {
    this.team = undefined;
    this.records.clear();
    this.onTeamLost();
    this.change();
  }

  onDisband(): void {
    if (!this.team) return;
    App.tips.toast('队伍已解散');
    this.leaveTeam();
  }

  onInfo(info: Info): void {
    if (!this.team) return;
    this.team.record.moduleInfo = info;
    this.change();
  }

  onMemberJoin(position: number, player: PlayerBaseVo): void {
    if (!this.team) return;
    this.applicants.removeByKey(`${player.id}`);
    this.records.remove(TeamRecordType.ACCEPT, player.id);
    this.team.add(position, player);
    App.tips.toast(`已加入队伍：${this.team.name}`);
    this.announce();
  }

  onMemberQuit(id: Id): void {
    if (!this.team) return;
    this.team.remove(id);
    this.records.remove(TeamRecordType.ACCEPT, id);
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
    App.tips.toast(`你已将${this.team.memberOf(id)?.name ?? ''}踢出队伍`);
    this.onMemberQuit(id);
  }

  onReady(id: Id, isReady: boolean): void {
    this.team?.setReady(id, isReady);
    this.announce();
  }

  onPositions(position2PlayerId: Record<number, Id>): void {
    this.team?.place(position2PlayerId);
    this.announce();
  }

  onCaptain(id: Id, isTold = true): void {
    if (!this.team) return;
    this.team.record.captainId = id;
    const { captain } = this.team;
    if (isTold && captain) App.tips.toast(`队长移交给${captain.name}`);
    if (this.team.isCaptain) TeamNetCmd.ins.getApplicants(this);
    this.change();
  }

  onAutoAgree(isOn: boolean): void {
    if (this.team) this.team.record.autoAgree = isOn;
    this.announce();
  }

  /** The reply may come after the player has ceased to lead. */
  setApplicants(players: readonly PlayerBaseVo[]): void {
    if (!this.team?.isCaptain) return;
    this.applicants.clear();
    for (const player of players) this.applicants.push(`${player.id}`, player);
    this.announce();
  }

  /** Somebody who was refused may ask again. */
  onApply(player: PlayerBaseVo): void {
    if (!this.team?.isCaptain) return;
    this.applicants.push(`${player.id}`, player);
    this.records.remove(TeamRecordType.REFUSE, player.id);
    this.announce();
  }

  onAnswered(ids: readonly Id[], answer: TeamRecordType): void {
    for (const id of ids) this.applicants.removeByKey(`${id}`);
    this.records.add(answer, ...ids);
  }

  onInvited(invitation: TeamInvitation): void {
    if (this.team) return;
    this.invitations.push(`${invitation.teamId}`, invitation);
    this.announce();
  }

  onInvitationAnswered(teamId: number, answer: TeamRecordType): void {
    this.invitations.removeByKey(`${teamId}`);
    this.records.add(answer, teamId);
  }

  pauseInvites(friendId: Id): void {
    this.invitePauses.set(`${friendId}`, TimerMgr.time + INVITE_PAUSE_MS);
  }

  /** Applicants are the captain's business. */
  private change(): void {
    if (!this.team?.isCaptain) this.applicants.clear();
    this.onTeamChange();
    this.announce();
  }

  private announce(): void {
    this.updateModel(TeamMsg.UPDATE_TEAM);
  }
}
