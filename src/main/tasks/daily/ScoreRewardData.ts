import type { RewardSOs } from '#model/reward/RewardSOs';

export type ScoreKind = 'daily' | 'weekly';

/** One step of a score bar. */
export interface ScoreRewardData {
  id: number;
  type: ScoreKind;
  /** What is needed for it. */
  score: number;
  rewards: RewardSOs | undefined;
}

export enum ScoreRewardState {
  DRAWABLE = 1,
  UNREACHED = 2,
  DRAWN = 3,
}
