import { rows } from '#tables/core/TableWriter';
import { LuckyWheelBaseConfigLO } from '#tables/smallEvents/LuckyWheelBaseConfigLO';
import { LUCKY_COIN, LUCKY_WHEEL } from './activities';

export default rows(LuckyWheelBaseConfigLO, [
  { id: LUCKY_WHEEL, lotteryCost: `2_${LUCKY_COIN}_1`, dailyResetMoney: true, showJump: true },
]);
