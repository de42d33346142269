import { rows } from '#tables/core/TableWriter';
import { SmallRoutineConfigLO } from '#tables/invitation/SmallRoutineConfigLO';

export default rows(SmallRoutineConfigLO, [
  { id: 'DOUYIN_SIDEBAR', rewards: '0_1_50,2_1001_5' },
  {
    id: 'ENSHRINE',
    rewards: '0_1_88,2_1401_1,2_1304_2',
    descList: ['一、轻点右上角的“···”', '二、选择“收藏”', '三、回到此处领取谢礼'],
  },
]);
