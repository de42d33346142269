import { rows } from '#tables/core/TableWriter';
import { CorpsTreasureConfigLO } from '#tables/guild/CorpsTreasureConfigLO';

export default rows(CorpsTreasureConfigLO, [
  { id: 1, price: 1280, unlockLevel: 1, rewards: '2_1401_10,2_1103_20,2_1102_40,0_0_200000' },
  { id: 2, price: 980, unlockLevel: 1, rewards: '2_1501_10,2_1102_60,3_3_300,0_0_100000' },
  { id: 3, price: 1680, unlockLevel: 1, rewards: '2_1401_15,2_1103_30,3_3_500,0_0_300000' },
]);
