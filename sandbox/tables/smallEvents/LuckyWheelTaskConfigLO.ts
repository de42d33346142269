import { rows } from '#tables/core/TableWriter';
import { LuckyWheelTaskConfigLO } from '#tables/smallEvents/LuckyWheelTaskConfigLO';
import { luckyRows } from './activities';

export default rows(LuckyWheelTaskConfigLO, luckyRows([6, 30, 68, 128, 328].map((yuan) => ({ money: yuan * 100 }))));
