import { rows } from '#tables/core/TableWriter';
import { CorpsActiveBoxConfigLO } from '#tables/guild/CorpsActiveBoxConfigLO';

export default rows(CorpsActiveBoxConfigLO, [
  { id: 1, active: 100, rewards: '3_3_30,2_1001_5' },
  { id: 2, active: 300, rewards: '3_3_60,2_1102_5,0_0_20000' },
  { id: 3, active: 600, rewards: '3_3_100,2_1401_1,0_1_50' },
]);
