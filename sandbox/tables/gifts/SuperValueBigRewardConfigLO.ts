import { rows } from '#tables/core/TableWriter';
import { SuperValueBigRewardConfigLO } from '#tables/gifts/SuperValueBigRewardConfigLO';
import { SUPER_VALUE } from './activities';

export default rows(SuperValueBigRewardConfigLO, [
  { id: SUPER_VALUE, title: '三份一并带走', desc: '三份礼包全得，另赠：', rewards: '2_1302_1,2_1003_1,2_1105_2' },
]);
