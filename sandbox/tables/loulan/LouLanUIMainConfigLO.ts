import { rows } from '#tables/core/TableWriter';
import { LouLanUIMainConfigLO } from '#tables/loulan/LouLanUIMainConfigLO';

export default rows(LouLanUIMainConfigLO, [
  { id: 'LOULAN_LOTTERY_GRAND_2', htmlColor: ['#efe3ff', 'c9a2ff', '#ffd76a'] },
]);
