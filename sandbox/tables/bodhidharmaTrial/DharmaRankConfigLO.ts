import { DharmaRankConfigLO } from '#tables/bodhidharmaTrial/DharmaRankConfigLO';
import { rows } from '#tables/core/TableWriter';
import { ZEN } from './trial';

export default rows(DharmaRankConfigLO, [
  { id: 1, rewards: `3_${ZEN}_600,2_1401_8,0_1_800` },
  { id: 2, rewards: `3_${ZEN}_500,2_1401_6,0_1_600` },
  { id: 3, rewards: `3_${ZEN}_400,2_1401_5,0_1_500` },
  { id: 10, rewards: `3_${ZEN}_300,2_1401_3,0_1_300` },
  { id: 50, rewards: `3_${ZEN}_200,2_1401_1,0_1_200` },
  { id: 200, rewards: `3_${ZEN}_100,0_1_100` },
]);
