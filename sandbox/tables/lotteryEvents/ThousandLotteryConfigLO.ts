import { rows } from '#tables/core/TableWriter';
import { ThousandLotteryConfigLO } from '#tables/lottery/ThousandLotteryConfigLO';
import { rowsOf } from '../activity/activityRows';
import { THOUSAND } from './activities';

export default rows(
  ThousandLotteryConfigLO,
  rowsOf(
    THOUSAND,
    [3, 6, 10, 14, 18, 22, 26, 30, 35, 40].map((level, before) => ({
      round: before + 1,
      level,
      poolId: level === 30 ? 'pool_Special' : 'pool_common',
    })),
  ),
);
