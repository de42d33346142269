import { rows } from '#tables/core/TableWriter';
import { LuckLotteryBaseConfigLO } from '#tables/smallEvents/LuckLotteryBaseConfigLO';
import { JADE } from '../gifts/activities';
import { SUPER_WHEEL } from './activities';

export default rows(LuckLotteryBaseConfigLO, [
  { id: SUPER_WHEEL, lotteryCost: `2_${JADE}_10`, lotteryTimes: 500, freeTimes: 1 },
]);
