import type { TrialDay } from './records';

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
