import { Int, Reward, table } from '../core/table';

/** The eight rewards of a lucky wheel; `baseId` is its activity. */
export const LuckyWheelRewardConfigLO = table('LuckyWheelRewardConfigLO', { id: Int, baseId: Int, rewards: Reward });
