import { rows } from '#tables/core/TableWriter';
import { FamousBossRankConfigLO } from '#tables/famousBoss/FamousBossRankConfigLO';

const BANDS = {
  1: '0_1_800,2_1602_1,2_1103_80',
  2: '0_1_600,2_1604_1,2_1103_60',
  3: '0_1_500,2_1601_1,2_1103_50',
  4: '0_1_300,2_1401_5,2_1103_40',
  11: '0_1_200,2_1401_3,2_1103_30',
  51: '0_1_100,2_1103_20',
};

export default rows(
  FamousBossRankConfigLO,
  Object.entries(BANDS).map(([rank, rewards], index) => ({ id: index + 1, rank: Number(rank), rewards })),
);
