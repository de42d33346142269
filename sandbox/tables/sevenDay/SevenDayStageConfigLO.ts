import { rows } from '#tables/core/TableWriter';
import { SevenDayStageConfigLO } from '#tables/sevenDay/SevenDayStageConfigLO';
import { BASE_ID } from './sevenDays';

const STAGES = { 50: '0_1_200', 100: '2_1401_5', 200: '2_1605_1', 320: '2_1302_2', 450: '2_1602_1' };

export default rows(
  SevenDayStageConfigLO,
  Object.entries(STAGES).map(([score, rewards], index) => ({
    id: index + 1,
    baseId: BASE_ID,
    needScore: Number(score),
    rewards,
  })),
);
