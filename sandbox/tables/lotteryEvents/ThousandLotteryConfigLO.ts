import { rows } from '#tables/core/TableWriter';
import { ThousandLotteryConfigLO } from '#tables/lottery/ThousandLotteryConfigLO';
import { rowsOf } from '../activity/activityRows';
import { THOUSAND } from './activities';

export default rows(
  ThousandLotteryConfigLO,
  rowsOf(
    THOUSAND,
    // The first is drawn for a task; the next comes with the second chapter, when less is new.
    [3, 12, 15, 18, 21, 24, 27, 30, 35, 40].map((level, before) => ({
      round: before + 1,
      level,
      poolId: level === 30 ? 'pool_Special' : 'pool_common',
    })),
  ),
);
