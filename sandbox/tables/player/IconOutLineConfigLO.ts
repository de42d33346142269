import { rows } from '#tables/core/TableWriter';
import { IconOutLineConfigLO } from '#tables/player/IconOutLineConfigLO';

export default rows(IconOutLineConfigLO, [
  {
    id: 1,
    name: '素木',
    url: 'avatar_frame_wood',
    itemIcon: 'big_ring',
    quality: 1,
    init: true,
    sort: 0,
    Desc: '初入江湖',
  },
  {
    id: 2,
    name: '青竹',
    url: 'avatar_frame_bamboo',
    itemIcon: 'big_bamboo',
    quality: 2,
    condition: 'LEVEL_20',
    sort: 1,
    lockDesc: '20级后获得',
    fixedValues: [{ type: 'HP', value: 500 }],
  },
  {
    id: 3,
    name: '鎏金',
    url: 'avatar_frame_gold',
    itemIcon: 'big_gem_gold',
    quality: 4,
    condition: 'LEVEL_80',
    sort: 2,
    lockDesc: '80级后获得',
    fixedValues: [{ type: 'ATTACK', value: 200 }],
  },
]);
