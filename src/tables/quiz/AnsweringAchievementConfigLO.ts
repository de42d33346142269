import { Int, Rewards, table } from '../core/table';

/** Rewards of the quiz; the id is the number of answers in one day. */
export const AnsweringAchievementConfigLO = table('AnsweringAchievementConfigLO', { id: Int, rewards: Rewards });
