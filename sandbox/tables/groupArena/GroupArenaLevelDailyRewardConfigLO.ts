import { rows } from '#tables/core/TableWriter';
import { GroupArenaLevelDailyRewardConfigLO } from '#tables/groupArena/GroupArenaLevelDailyRewardConfigLO';
import { LEVELS } from './league';

/** First rank, gold and points of the lowest level. */
const BANDS: [rank: number, gold: number, points: number][] = [
  [1, 60, 120],
  [2, 50, 100],
  [3, 40, 90],
  [4, 30, 70],
  [11, 20, 50],
  [21, 10, 30],
];

export default rows(
  GroupArenaLevelDailyRewardConfigLO,
  LEVELS.flatMap((level) =>
    BANDS.map(([rank, gold, points], index) => ({
      id: 100 * level + index + 1,
      level,
      rank,
      rewards: `0_1_${gold * level},3_1_${points * level}`,
    })),
  ),
);
