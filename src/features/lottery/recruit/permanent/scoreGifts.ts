import type { TableRow } from '#tables/core/TableRow';
import { LotteryScoreGiftConfigLO } from '#tables/lottery/LotteryScoreGiftConfigLO';
import { LotteryScoreGiftPreviewConfigLO } from '#tables/lottery/LotteryScoreGiftPreviewConfigLO';

export interface GiftChoice {
  /** Its position in the gift's row, which is what the server is told. */
  index: number;
  preview: TableRow<typeof LotteryScoreGiftPreviewConfigLO>;
}

/** What the points of a score type can be spent on. Choices without a preview are left out. */
export function giftChoices(scoreType: string): GiftChoice[] {
  return (LotteryScoreGiftConfigLO.get(scoreType)?.rewardsId ?? []).flatMap((rewardId, index) => {
    const preview = LotteryScoreGiftPreviewConfigLO.getMultiOne(['scoreType', 'rewardId'], [scoreType, rewardId]);
    return preview ? { index, preview } : [];
  });
}
