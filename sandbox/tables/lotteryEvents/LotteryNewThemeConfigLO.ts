import { rows } from '#tables/core/TableWriter';
import { LotteryNewThemeConfigLO } from '#tables/lottery/LotteryNewThemeConfigLO';
import { insights, THEME_LOTTERY } from './activities';

export default rows(LotteryNewThemeConfigLO, [
  {
    id: THEME_LOTTERY,
    poolId: 'theme',
    freeTimes: 1,
    goldLotteryTimes: 20,
    goldCostList: '0_1_200',
    costItemList: insights(1),
    multiTimes: 10,
    recordLimit: 50,
    boostId: 'THEME_BOOST',
  },
]);
