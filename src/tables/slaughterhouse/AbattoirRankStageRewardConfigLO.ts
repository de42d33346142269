import { Int, list, Rewards, table } from '../core/table';

/** Rewards for the best place of a season, each paid once; from the first place down. */
export const AbattoirRankStageRewardConfigLO = table('AbattoirRankStageRewardConfigLO', {
  /** Any better place than this earns it; the first three are earned by their own place. */
  id: Int,
  /** One place, or the first and the last; a last one of 0 has no end. */
  range: list(Int),
  rewards: Rewards,
});
