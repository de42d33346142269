import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { LotteryModuleIdx as Idx } from '#net/protocol/LotteryModuleIdx';
import type { TableRow } from '#tables/core/TableRow';
import type { LotteryConfigLO } from '#tables/lottery/LotteryConfigLO';
import type { LotteryThemeConfigLO } from '#tables/lottery/LotteryThemeConfigLO';
import type { LotteryThemeOddConfigLO } from '#tables/lottery/LotteryThemeOddConfigLO';
import type { LotteryWishTargetConfigLO } from '#tables/lottery/LotteryWishTargetConfigLO';

export type DrawRow = TableRow<typeof LotteryConfigLO>;
export type ThemeRow = TableRow<typeof LotteryThemeConfigLO>;
export type OddsRow = TableRow<typeof LotteryThemeOddConfigLO>;
export type WishRow = TableRow<typeof LotteryWishTargetConfigLO>;

export interface SpecialRewardLog {
  /** The draw at which it came. */
  times: number;
  reward?: RewardRecord;
}

/** What has been drawn from one pool. */
export interface LotteryRecord {
  id: number;
  /** Draws since the guarantee last hit. */
  notHitTimes: number;
  total: number;
  specialRewardLogs?: SpecialRewardLog[] | null;
  /** Draws towards the next special reward. */
  specialRewardTimes: number;
}

export interface LotteryInfo {
  /** What has been drawn, by the type of the pool. */
  records?: Record<string, LotteryRecord> | null;
  scoreMap?: Record<string, number> | null;
  /** The chosen target, by the `activityId` of the pool. */
  wishMap?: Record<number, number> | null;
  wishDrawCntMap?: Record<number, number>;
  /** Today's draws, by free row. */
  lotteryDailyTimes?: Record<number, number> | null;
}

export interface LotteryResult {
  score: number;
  record: LotteryRecord;
  wishDrawCntMap?: Record<number, number>;
  /** All that was granted, the row's fixed rewards too. */
  rewardResult?: RewardRecord[] | null;
  /** One entry for each draw. A move that the player already had is listed as the move, not as its fragments. */
  showResult?: RewardRecord[] | null;
}

export interface ScoreGift {
  /** The points that are left. */
  score: number;
  rewardResults: RewardRecord[];
}

export interface ThemeContent {
  score: number;
  hadDrawThemeReward?: Id[];
}

export interface LotteryCommands {
  [Idx.GET_INFO](): LotteryInfo;
  [Idx.LOTTERY](args: { id: number }): LotteryResult;
  [Idx.DRAW_SCORE_GIFT](args: { id: Id; index: number }): ScoreGift;
  [Idx.WISH](args: { configId: number; cancel: boolean | null }): unknown;
  [Idx.DRAW_THEME_REWARD](args: { themeRewardIds: readonly number[] }): {
    rewardResults: RewardRecord[];
    drawIds?: number[] | null;
  };
}
