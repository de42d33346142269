import type { Id } from '#framework/requests/Commands';
import type { TaskInfos } from '#main/tasks/records';
import type { RewardRecord } from '#model/reward/RewardRecord';

export interface PalaceContent {
  /** Spent in this round. */
  amount?: number;
  round?: number;
  /** The layers that are claimed in this round. */
  draws?: Id[];
  tasks?: TaskInfos;
}

export interface PalaceDrawn {
  rewardResults?: RewardRecord[];
  /** The whole new content. */
  additional: PalaceContent;
}
