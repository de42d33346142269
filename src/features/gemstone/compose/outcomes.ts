import type { RewardRecord } from '#model/reward/RewardRecord';
import { type GemLevel, gemLevel, gemReward, levelBelow } from '../model/gemRows';
import type { DoubleAttrResult, LevelUpResult } from '../records';

/** How many gems of the level below go into one attempt at a level. */
export const GEMSTONE_OTHER_PRE_LEVEL_NUM = 3;

/** The gems that were made, if any, and those of the level below that were put in and are still there. */
export function levelUpOutcome(
  target: GemLevel,
  attempts: number,
  { successes, reduce = 0 }: LevelUpResult,
): { made?: RewardRecord; left?: RewardRecord } {
  const lower = levelBelow(target);
  return {
    made: successes ? gemReward(target, successes) : undefined,
    left: lower && gemReward(lower, attempts * GEMSTONE_OTHER_PRE_LEVEL_NUM - reduce),
  };
}

export function doubleAttrOutcome({ gemstoneVo }: DoubleAttrResult): RewardRecord | undefined {
  const row = gemstoneVo && gemLevel(gemstoneVo.baseId, gemstoneVo.level);
  return row && gemReward(row);
}
