import { WelfareChargeConfigLO } from '#tables/chargeActivities/WelfareChargeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { rowsOf } from '../activity/activityRows';
import { WELFARE_CHARGE } from './activities';

export default rows(
  WelfareChargeConfigLO,
  rowsOf(WELFARE_CHARGE, [
    { name: '镖师俸', quality: 1, needMoney: 600, rewards: '0_1_10,2_1001_2' },
    { name: '香主俸', quality: 2, needMoney: 3000, rewards: '0_1_30,2_1102_10' },
    { name: '堂主俸', quality: 3, needMoney: 9800, rewards: '2_1401_1,0_1_50,2_1104_5' },
    { name: '长老俸', quality: 4, needMoney: 32_800, rewards: '2_1003_1,0_1_100,2_1103_5' },
    { name: '盟主俸', quality: 5, needMoney: 64_800, rewards: '2_1302_1,0_1_200,2_1105_2' },
  ]),
);
