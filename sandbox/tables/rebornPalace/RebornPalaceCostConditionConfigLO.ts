import { rows } from '#tables/core/TableWriter';
import { RebornPalaceCostConditionConfigLO } from '#tables/rebornPalace/RebornPalaceCostConditionConfigLO';
import { art } from '../martialArts/martialArts';
import { PALACE } from './palace';

const LAYERS = [
  { costAmount: 200, rewards: '2_1401_1,2_1001_10' },
  { costAmount: 500, rewards: '2_1304_2,2_1102_50' },
  { costAmount: 1000, rewards: '2_1401_3,2_1104_30' },
  { costAmount: 2000, rewards: '2_1003_2,2_1103_20' },
  { costAmount: 4000, rewards: '2_1302_1,2_1105_5,2_1401_5' },
  { costAmount: 8000, rewards: `${art(22)},2_1302_2,2_1401_10` },
];

export default rows(
  RebornPalaceCostConditionConfigLO,
  LAYERS.map((layer, index) => ({ ...layer, id: PALACE * 100 + index + 1, baseId: PALACE, openFun: 'MALL_ENTER' })),
);
