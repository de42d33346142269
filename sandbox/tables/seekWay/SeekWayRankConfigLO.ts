import { rows } from '#tables/core/TableWriter';
import { SeekWayRankConfigLO } from '#tables/seekWay/SeekWayRankConfigLO';
import { SEEK_POINTS } from './season';

export default rows(SeekWayRankConfigLO, [
  { id: 2600, rewards: `0_1_2000,2_1401_10,3_${SEEK_POINTS}_2000` },
  { id: 2200, rewards: `0_1_1500,2_1401_8,3_${SEEK_POINTS}_1600` },
  { id: 1800, rewards: `0_1_1200,2_1401_5,3_${SEEK_POINTS}_1200` },
  { id: 1500, rewards: `0_1_900,2_1401_3,3_${SEEK_POINTS}_900` },
  { id: 1200, rewards: `0_1_600,3_${SEEK_POINTS}_600` },
  { id: 1000, rewards: `0_1_300,3_${SEEK_POINTS}_300` },
]);
