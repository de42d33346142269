import { Int, Reward, table } from '../core/table';

/** One reward for the first time that a tier of the endless trial is cleared; the id is the tier's. */
export const EndlessStageRewardConfigLO = table('EndlessStageRewardConfigLO', { id: Int, rewards: Reward });
