import { Int, Lang, Rewards, Text, table } from '../core/table';

/** The chapters of the daily copies; those of one kind from the easiest to the hardest. */
export const DailySingleChapterLO = table('DailySingleChapterLO', {
  id: Int,
  type: Int,
  name: Lang,
  enemy: Int,
  /** What a sweep pays. */
  reward: Rewards,
  firstReward: Rewards,
  /** The chapter that has to be cleared before this one. */
  preChapter: Int,
  difficulty: Text,
  levelLimit: Int,
});
