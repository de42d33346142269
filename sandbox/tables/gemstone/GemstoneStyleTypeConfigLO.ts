import { rows } from '#tables/core/TableWriter';
import { GemstoneStyleTypeConfigLO } from '#tables/gemstone/GemstoneStyleTypeConfigLO';

export default rows(GemstoneStyleTypeConfigLO, [
  {
    id: 1,
    name: '流光',
    desc: '宝石之光随招式流转。',
    icon: 'gem_light',
    kIcon: 'img_common_pzk05',
    bgIcon: 'img_common_card1',
  },
  {
    id: 2,
    name: '归元',
    desc: '诸石归一，内息绵长。',
    icon: 'gem_yuan',
    kIcon: 'img_common_pzk04',
    bgIcon: 'img_common_card2',
  },
]);
