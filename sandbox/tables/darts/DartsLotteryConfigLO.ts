import { rows } from '#tables/core/TableWriter';
import { DartsLotteryConfigLO } from '#tables/darts/DartsLotteryConfigLO';

export default rows(DartsLotteryConfigLO, [
  { id: 1, exp: 30, qualityInfo: { 2: 75, 3: 25 } },
  { id: 2, exp: 100, qualityInfo: { 2: 62, 3: 30, 4: 8 } },
  { id: 3, exp: 300, qualityInfo: { 2: 50, 3: 33, 4: 14, 5: 3 } },
  { id: 4, exp: 600, qualityInfo: { 2: 400, 3: 335, 4: 180, 5: 60, 6: 25 } },
  { id: 5, exp: 0, qualityInfo: { 2: 30, 3: 33, 4: 23, 5: 10, 6: 4 } },
]);
