import { rows } from '#tables/core/TableWriter';
import { CutAKnifeConfigLO } from '#tables/smallEvents/CutAKnifeConfigLO';
import { art } from '../martialArts/martialArts';
import { BARGAIN } from './activities';

export default rows(CutAKnifeConfigLO, [
  {
    id: BARGAIN,
    originalPrice: '0_1_2000',
    cutItems: [0.95, 0.8, 0.65, 0.5].map((discount) => ({ discount })),
    duration: 30,
    rewards: `${art(20)},2_1401_10,2_1003_3,2_1103_50`,
  },
]);
