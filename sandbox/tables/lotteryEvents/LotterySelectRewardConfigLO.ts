import { rows } from '#tables/core/TableWriter';
import { LotterySelectRewardConfigLO } from '#tables/lottery/LotterySelectRewardConfigLO';
import { art } from '../martialArts/martialArts';
import { CARD_FLIP } from './activities';

const COMMON = [
  '0_1_30',
  '2_1401_1',
  '2_1003_1',
  '2_1105_1',
  '2_1103_2',
  '2_1102_15',
  '2_1104_8',
  '2_1501_1',
  '2_1002_2',
  '0_0_8000',
];

/** The grand prizes of each tier. */
const GRAND = [
  [art(6), art(7), art(18), '2_1401_10', '2_1302_1'],
  [art(19), art(20), art(21), art(22), art(23), '2_1401_12'],
  [art(28), art(31), art(32), '2_1302_2'],
  [art(33), art(34), art(24)],
];

export default rows(
  LotterySelectRewardConfigLO,
  [
    ...COMMON.map((rewards) => ({ poolId: 'flip_common', rewards })),
    ...GRAND.flatMap((prizes, before) =>
      prizes.map((rewards) => ({ poolId: `flip_${before + 1}`, commonPoolId: 'flip_common', rewards })),
    ),
  ].map((row, index) => ({ id: CARD_FLIP * 100 + 1 + index, ...row })),
);
