import { rows } from '#tables/core/TableWriter';
import { EquipmentBaseConfigLO } from '#tables/gear/EquipmentBaseConfigLO';

export default rows(EquipmentBaseConfigLO, [
  {
    id: 1,
    type: 1,
    name: '霜华剑魄',
    icon: 'big_relic-blade',
    desc: '剑中寒魄，触之生霜。',
    quality: 3,
    suitType: 'SHUANG',
    fixedValues: [{ type: 'ATTACK', value: 300 }],
    rewards: '0_1_50',
  },
  {
    id: 2,
    type: 2,
    name: '赤焰甲魂',
    icon: 'big_armor_fire',
    desc: '甲上余温百年不散。',
    quality: 4,
    suitType: 'YAN',
    fixedValues: [{ type: 'DEFEND', value: 200 }],
    rewards: '0_1_50',
  },
  {
    id: 3,
    type: 3,
    name: '凌波履灵',
    icon: 'big_boot_wind',
    desc: '踏浪而行，不湿鞋袜。',
    quality: 2,
    fixedValues: [{ type: 'SPEED', value: 60 }],
    rewards: '0_1_30',
  },
]);
