import { rows } from '#tables/core/TableWriter';
import { ZhiWawaSkinConfigLO } from '#tables/player/ZhiWawaSkinConfigLO';

export default rows(ZhiWawaSkinConfigLO, [
  {
    id: 'tou_1',
    name: '束发',
    icon: 'hero_head_doll_1',
    spineQ: 'hair_front_1',
    spineH: 'hair_back_1',
    body: 'body_1',
    wuqi: 'jian',
  },
  {
    id: 'tou_2',
    name: '斗笠',
    icon: 'hero_head_doll_2',
    spineQ: 'hair_front_2',
    spineH: 'hair_back_2',
    body: 'body_2',
    wuqi: 'dao',
  },
]);
