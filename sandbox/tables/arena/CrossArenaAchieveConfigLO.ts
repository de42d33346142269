import { CrossArenaAchieveConfigLO } from '#tables/arena/CrossArenaAchieveConfigLO';
import { rows } from '#tables/core/TableWriter';

const PRIZES: [times: number, rewards: string][] = [
  [5, '0_1_50'],
  [10, '3_1_200'],
  [20, '2_1003_1'],
  [30, '0_1_150'],
  [50, '2_1401_2'],
];

export default rows(
  CrossArenaAchieveConfigLO,
  PRIZES.map(([challengeTimes, rewards]) => ({ id: challengeTimes, reason: 1, challengeTimes, rewards })),
);
