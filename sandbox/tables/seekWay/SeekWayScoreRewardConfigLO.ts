import { rows } from '#tables/core/TableWriter';
import { SeekWayScoreRewardConfigLO } from '#tables/seekWay/SeekWayScoreRewardConfigLO';
import { GROUPS, SEEK_POINTS } from './season';

const PRIZES: [score: number, rewards: string][] = [
  [1050, '0_1_100'],
  [1100, `3_${SEEK_POINTS}_200`],
  [1200, '2_1003_2'],
  [1300, '0_1_200'],
  [1500, `3_${SEEK_POINTS}_500`],
  [1800, '2_1401_3'],
  [2200, '0_1_500'],
  [2600, '2_1401_8'],
];

export default rows(
  SeekWayScoreRewardConfigLO,
  GROUPS.flatMap((_, index) =>
    PRIZES.map(([score, rewards], place) => ({ id: 100 * (index + 1) + place, group: index + 1, score, rewards })),
  ),
);
