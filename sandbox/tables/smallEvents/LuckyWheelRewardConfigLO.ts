import { rows } from '#tables/core/TableWriter';
import { LuckyWheelRewardConfigLO } from '#tables/smallEvents/LuckyWheelRewardConfigLO';
import { luckyRows } from './activities';

const REWARDS = ['0_1_88', '2_1102_10', '2_1401_1', '0_0_5000', '2_1003_1', '2_1103_3', '2_1301_1', '2_1105_2'];

export default rows(LuckyWheelRewardConfigLO, luckyRows(REWARDS.map((rewards) => ({ rewards }))));
