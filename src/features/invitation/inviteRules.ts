import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import { FissionAccInviteRewardConfigLO } from '#tables/invitation/FissionAccInviteRewardConfigLO';
import { FissionDailyInviteRewardConfigLO } from '#tables/invitation/FissionDailyInviteRewardConfigLO';
import { FirstReward, InviteTab } from './kinds';
import type { FissionInfo } from './records';

/** A paid completion earns both. */
export function firstRewardState(info: FissionInfo, kind: FirstReward): ClaimState {
  const isPaid = info.chargeFinishInviteTimes > 0;
  return kind === FirstReward.INVITE
    ? claimStateOf(isPaid || info.invitees.length > 0, info.drawFirstInvite)
    : claimStateOf(isPaid || info.dailyInviteTimes > 0, info.drawFirstShare);
}

/** Paying for the completion would bring nothing. */
export function isFirstInviteComplete(info: FissionInfo): boolean {
  return info.chargeFinishInviteTimes > 0 || (info.drawFirstInvite && info.drawFirstShare);
}

/** The thresholds of the daily or the friends' tab, and how far the player is. A row's id is its threshold. */
export function ladderOf(info: FissionInfo, tab: InviteTab) {
  const isDaily = tab === InviteTab.DAILY;
  const progress = isDaily ? info.dailyInviteTimes : info.invitees.length;
  const drawn = isDaily ? info.drewDailyInviteReward : info.drewAccInviteReward;
  const rows = (isDaily ? FissionDailyInviteRewardConfigLO : FissionAccInviteRewardConfigLO).getAll();
  const steps = rows.map(({ id, rewards }) => ({
    id,
    rewards,
    state: claimStateOf(progress >= id, drawn.includes(id)),
  }));
  return { progress, steps };
}

export function hasRewardIn(info: FissionInfo, tab: InviteTab): boolean {
  const states =
    tab === InviteTab.FIRST
      ? [firstRewardState(info, FirstReward.INVITE), firstRewardState(info, FirstReward.SHARE)]
      : ladderOf(info, tab).steps.map(({ state }) => state);
  return states.includes(ClaimState.CLAIMABLE);
}

/** For each tab, whether something waits in it. */
export function tabRedPoints(info: FissionInfo): boolean[] {
  return [InviteTab.FIRST, InviteTab.DAILY, InviteTab.FRIENDS].map((tab) => hasRewardIn(info, tab));
}
