import { rows } from '#tables/core/TableWriter';
import { LotteryScoreGiftConfigLO } from '#tables/lottery/LotteryScoreGiftConfigLO';
import { ARTS_SCORE, CAMPS } from './pools';

export default rows(LotteryScoreGiftConfigLO, [
  {
    id: ARTS_SCORE,
    desc: '积分悟道',
    rewardsId: CAMPS.map((_, index) => index + 1),
    conditionId: 'LEVEL_20',
    openFun: 'DAILY_TASK_ENTER',
    score: 1000,
  },
]);
