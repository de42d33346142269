import { Int, Rewards, table } from '../core/table';

/** Rewards for the damage of a single challenge, which is the id. */
export const CorpsBossAchieveConfigLO = table('CorpsBossAchieveConfigLO', { id: Int, rewards: Rewards });
