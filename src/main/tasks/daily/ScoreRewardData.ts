import type { RewardSOs } from '#model/reward/RewardSOs';

export type ScoreKind = 'daily' | 'weekly';

/** One reward on a bar of activity points. */
export interface ScoreRewardData {
  id: number;
  type: ScoreKind;
  /** The points needed for the reward. */
  score: number;
  rewards: RewardSOs | undefined;
}

export enum ScoreRewardState {
  DRAWABLE = 1,
  UNREACHED = 2,
  DRAWN = 3,
}
