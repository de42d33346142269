import type { TrialDay } from './records';

/** Before the player has done anything. */
export function newTrialDay(): TrialDay {
  return {
    challengeTimes: 0,
    buyChallengeTimes: 0,
    beAssistanceTimes: 0,
    assistanceTimes: 0,
    totalDamage: 0,
    level: 0,
  };
}
