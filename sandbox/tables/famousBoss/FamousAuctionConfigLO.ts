import { rows } from '#tables/core/TableWriter';
import { FamousAuctionConfigLO } from '#tables/famousBoss/FamousAuctionConfigLO';
import { SPOILS } from './spoils';

const BEST = SPOILS.slice(0, 5).map(([thing]) => thing);

/** From the richest, for a boss that was slain, to the poorest. */
const LEVELS = [
  { hpPer: 0, randomNum: SPOILS.length, previewList: BEST.join() },
  { hpPer: 25, randomNum: 6, previewList: '2_1604_1,2_1601_1,2_1401_5,2_1003_10,0_0_2000000' },
  { hpPer: 50, randomNum: 4, previewList: '2_1401_5,2_1003_10,2_1301_5,2_1105_20' },
  { hpPer: 75, randomNum: 3, previewList: '2_1103_30,2_1301_5,2_1105_20,0_0_500000' },
  { hpPer: 100, randomNum: 2, previewList: '0_0_500000,2_1103_30,2_1501_10' },
];

/** Old servers have better goods, but the same levels. */
export default rows(
  FamousAuctionConfigLO,
  [0, 30].flatMap((days, age) =>
    LEVELS.map((level, index) => ({ ...level, id: age * LEVELS.length + index + 1, days })),
  ),
);
