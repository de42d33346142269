import type { RewardRecord } from '#model/reward/RewardRecord';
import type { LoopSignModuleIdx as Idx } from '#net/protocol/LoopSignModuleIdx';

export interface LoopSignInfo {
  /** Days of this cycle; it passes seven while some are not drawn. */
  signTimes: number;
  drawTimes: number;
  /** Counts the cycles. */
  period: number;
}

export interface LoopSignCommands {
  [Idx.DRAW_SIGN_REWARD](): RewardRecord[];
}
