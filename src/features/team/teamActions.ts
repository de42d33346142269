import { RichText } from '#engine/text/RichText';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import type { TeamBaseModule } from './TeamBaseModule';
import { TeamNetCmd } from './TeamNetCmd';
import type { TeamMember, TeamVo } from './TeamVo';

/** Applies to a team of a list or a card. A player who is in another one is asked first. `onOpen`: it takes members. */
export function joinTeam(mode: TeamBaseModule, teamId: number, onOpen?: () => void): void {
  if (!mode.team || mode.team.teamId === teamId) {
    void applyTo(mode, teamId, onOpen);
    return;
  }
  const { isCaptain } = mode.team;
  const question = `同意之后，将会${isCaptain ? '解散' : '退出'}当前队伍并进入新的队伍，确定要继续吗？`;
  ConfirmWin.openTips(question, () => {
    // The player may have become the captain meanwhile, and the team would end with them.
    if (mode.team && mode.team.isCaptain !== isCaptain) joinTeam(mode, teamId, onOpen);
    else void applyTo(mode, teamId, onOpen);
  });
}

/** The team may have filled up since it was listed: the player must not leave their own for it in vain. */
async function applyTo(mode: TeamBaseModule, teamId: number, onOpen?: () => void): Promise<void> {
  const ownId = mode.team?.teamId;
  const found = await TeamNetCmd.ins.searchTeam(mode, `${teamId}`);
  if (!found) return;
  const refusal = refusalOf(found.team);
  if (refusal) {
    App.tips.toast(refusal);
    return;
  }
  // Another team has taken the player meanwhile, who has not agreed to leave that one.
  if (mode.team && mode.team.teamId !== ownId) return;
  onOpen?.();
  if (mode.team) TeamNetCmd.ins.quitTeam(mode, () => TeamNetCmd.ins.apply(mode, teamId));
  else TeamNetCmd.ins.apply(mode, teamId);
}

function refusalOf(team: TeamVo | null): string | undefined {
  if (!team) return '队伍不存在';
  if (team.isFull) return '队伍已满';
  return team.getSelf() && '已在队伍中';
}

/** Asks about the invitations one after the other. A question that is closed without an answer comes again. */
export function askAboutInvitations(mode: TeamBaseModule): void {
  const [invitation] = mode.inviteMap.getValues();
  if (!invitation || mode.team) return;
  const { teamId, requestPlayer } = invitation;
  const askOn = () => askAboutInvitations(mode);
  const inviter = requestPlayer ? `【${RichText.escape(requestPlayer.name)}】` : '有侠士';
  ConfirmWin.ask({
    text: `${inviter}邀请你加入队伍，是否同意？`,
    sureLabel: '同意',
    cancelLabel: '拒绝',
    onSure: () => TeamNetCmd.ins.agreeInvite(mode, teamId, askOn),
    onCancel: () => TeamNetCmd.ins.refuseInvite(mode, teamId, askOn),
  });
}

export function askToRemove(mode: TeamBaseModule, { id, name }: TeamMember): void {
  ConfirmWin.openTips(`是否将${RichText.escape(name)}踢出队伍？`, () =>
    TeamNetCmd.ins.netProposeMember(mode.teamType, id),
  );
}

export function askToLead(mode: TeamBaseModule, { id, name }: TeamMember): void {
  ConfirmWin.openTips(`是否将队长转让给${RichText.escape(name)}？`, () => TeamNetCmd.ins.changeCaptain(mode, id));
}

/** A captain without members is warned in the mode's own words. */
export function askToFightAlone(warning: string, onSure: () => void): void {
  ConfirmWin.ask({ text: warning, sureLabel: '独自挑战', cancelLabel: '继续组队', onSure });
}

/** Two members change places, or one takes a free place. */
export function changePosition(mode: TeamBaseModule, from: number, to: number): void {
  const { team } = mode;
  if (!team || from === to || !(team.getMemberByPosition(from) || team.getMemberByPosition(to))) return;
  TeamNetCmd.ins.netChangePosition(mode.teamType, swapped(team, from, to));
}

export function swapped(team: TeamVo, from: number, to: number): Record<number, Id> {
  const target: Record<number, number> = { [from]: to, [to]: from };
  return Object.fromEntries(team.getMembers().map(({ id, position }) => [target[position] ?? position, id]));
}
