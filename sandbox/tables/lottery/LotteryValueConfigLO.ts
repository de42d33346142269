import { values } from '#tables/core/TableWriter';
import { LotteryValueConfigLO } from '#tables/lottery/LotteryValueConfigLO';
import { CAMPS, GREAT_ART_WITHIN } from './pools';

export default values(LotteryValueConfigLO, {
  NORMAL_LOTTERY_SPECIAL_ICON: 'art_icon_light_secret-book',
  NORMAL_LOTTERY_BANNER_ICON: 'ui_banner_gold',
  NORMAL_LOTTERY_BANNER_NAME: '历代经卷',
  CAMP_LOTTERY_TYPES: CAMPS.map((camp) => `MARTIAL_ARTS_${camp}`),
  LOTTERY_SPECIAL_TOTAL_PRO: GREAT_ART_WITHIN,
});
