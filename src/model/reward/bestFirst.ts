import type { RewardSO } from './RewardSO';

/** By quality; equals keep their order. */
export function bestFirst(rewards: readonly RewardSO[]): RewardSO[] {
  const qualityOf = ({ parser }: RewardSO) => parser?.quality ?? 0;
  return [...rewards].sort((a, b) => qualityOf(b) - qualityOf(a));
}
