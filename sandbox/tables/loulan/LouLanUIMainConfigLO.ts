import { rows } from '#tables/core/TableWriter';
import { LouLanUIMainConfigLO } from '#tables/loulan/LouLanUIMainConfigLO';

export default rows(LouLanUIMainConfigLO, [
  {
    id: 'LOULAN_LOTTERY_GRAND_2',
    jinduImg: 'img_zxmb_jdt01',
    lotteryNumColor: ['7d5a9e'],
    remainColor: ['#5f4380'],
    htmlColor: ['#efe3ff', 'c9a2ff', '#ffd76a'],
  },
]);
