import { rows } from '#tables/core/TableWriter';
import { LuckyWheelMultiConfigLO } from '#tables/smallEvents/LuckyWheelMultiConfigLO';
import { luckyRows } from './activities';

export default rows(LuckyWheelMultiConfigLO, luckyRows([10, 1, 3, 5, 1, 2].map((multiplate) => ({ multiplate }))));
