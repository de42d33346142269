import { rows } from '#tables/core/TableWriter';
import { MidAutumnRewardConfigLO } from '#tables/midAutumn/MidAutumnRewardConfigLO';
import { art } from '../martialArts/martialArts';
import { MID_AUTUMN } from './activities';

const POOLS: Readonly<Record<string, readonly string[]>> = {
  crescent: ['0_1_200', '2_1401_2', '2_1003_2', '2_1102_60', '2_1001_20', '2_1105_2'],
  half: ['0_1_400', '2_1401_5', '2_1003_4', '2_1302_1', '2_1105_5', '2_1501_5', '2_1103_40'],
  full: [art(24), art(19), art(25), '2_1302_3', '0_1_980', '2_1401_10', '2_1602_1', '2_1003_10'],
};

export default rows(
  MidAutumnRewardConfigLO,
  Object.entries(POOLS)
    .flatMap(([poolId, wishes]) => wishes.map((rewards) => ({ poolId, rewards })))
    .map((wish, index) => ({ id: MID_AUTUMN * 100 + index + 1, ...wish })),
);
