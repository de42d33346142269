import { rows } from '#tables/core/TableWriter';
import { LuckLotteryTimeRewardConfigLO } from '#tables/smallEvents/LuckLotteryTimeRewardConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { SUPER_WHEEL } from './activities';

export default rows(
  LuckLotteryTimeRewardConfigLO,
  rowsOf(SUPER_WHEEL, [
    { times: 5, rewards: '0_1_100' },
    { times: 10, rewards: '2_1401_3' },
    { times: 30, rewards: '2_1003_3' },
    { times: 60, rewards: '2_1302_1' },
    { times: 100, rewards: art(20) },
  ]),
);
