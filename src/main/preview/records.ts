import type { RewardRecord } from '#model/reward/RewardRecord';
import type { FeaturesPreviewModuleIdx } from '#net/protocol/FeaturesPreviewModuleIdx';

export interface FeaturesPreviewVo {
  /** Absent while none is drawn. */
  drawIds?: number[];
}

export interface FeaturesPreviewCommands {
  [FeaturesPreviewModuleIdx.DRAW_REWARD](args: { id: number }): RewardRecord[];
}
