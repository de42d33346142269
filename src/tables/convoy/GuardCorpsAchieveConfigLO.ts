import { Int, Lang, Rewards, table } from '../core/table';

/** Rewards for the attacks of a guild; the id is their number. */
export const GuardCorpsAchieveConfigLO = table('GuardCorpsAchieveConfigLO', { id: Int, name: Lang, rewards: Rewards });
