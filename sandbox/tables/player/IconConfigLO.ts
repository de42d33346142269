import { rows } from '#tables/core/TableWriter';
import { IconConfigLO } from '#tables/player/IconConfigLO';

const NAMES = ['破阵', '伏虎', '听雪', '断水', '流云', '绵雨'];

export default rows(IconConfigLO, [
  ...NAMES.map((name, index) => ({
    id: index + 1,
    boundary: 1,
    name,
    url: `fang_${index + 1}`,
    quality: 1,
    init: true,
    sort: index,
    Desc: '随角色获得',
  })),
  {
    id: 101,
    boundary: 1,
    name: '华山之巅',
    url: 'hero_head_huashan',
    quality: 4,
    condition: 'LEVEL_50',
    sort: 10,
    lockDesc: '50级后获得',
    rewardDesc: '50级后可佩戴',
    fixedValues: [{ type: 'ATTACK', value: 100 }],
  },
  {
    id: 102,
    name: '赤狐',
    boundary: 1,
    url: 'pet_head_chihu',
    quality: 3,
    sort: 102,
    condition: 'LEVEL_30',
    lockDesc: '30级后获得',
    fixedValues: [{ type: 'HP', value: 300 }],
  },
  {
    id: 103,
    name: '雪貂',
    boundary: 1,
    url: 'pet_head_xuediao',
    quality: 4,
    sort: 103,
    condition: 'LEVEL_100',
    lockDesc: '100级后获得',
    fixedValues: [{ type: 'SPEED', value: 5 }],
  },
  {
    id: 104,
    name: '雪岭剑狂',
    boundary: 1,
    url: 'fang_1409',
    quality: 5,
    sort: 104,
    condition: 'CLOSED',
    lockDesc: '暂未开放',
    fixedValues: [{ type: 'ATTACK', value: 300 }],
  },
]);
