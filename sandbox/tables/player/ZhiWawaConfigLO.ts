import { rows } from '#tables/core/TableWriter';
import { ZhiWawaConfigLO } from '#tables/player/ZhiWawaConfigLO';

export default rows(ZhiWawaConfigLO, [
  { id: 1, name: '青城弟子', head: 'tou_1', body: 'doll_T_1', wuqi: 'jian' },
  { id: 2, name: '斗笠刀客', head: 'tou_2', body: 'doll_T_2', wuqi: 'dao' },
]);
