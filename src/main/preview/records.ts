import type { RewardRecord } from '#model/reward/RewardRecord';
import type { FeaturesPreviewModuleIdx } from '#net/protocol/FeaturesPreviewModuleIdx';

export interface FeaturesPreviewVo {
  /** Missing while no gift has been drawn. */
  drawIds?: number[];
}

export interface FeaturesPreviewCommands {
  [FeaturesPreviewModuleIdx.DRAW_REWARD](args: { id: number }): RewardRecord[];
}
