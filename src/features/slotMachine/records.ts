import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';

export interface SlotMachineContent {
  /** The free draws that were used today. */
  dailyFreeTimes?: number;
  totalTimes?: number;
  /** The achievements that have been claimed. */
  drawIds?: Id[];
}

export interface SlotMachineDraw {
  rewards: RewardRecord[];
}
