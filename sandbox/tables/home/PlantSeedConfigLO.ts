import { rows } from '#tables/core/TableWriter';
import { PlantSeedConfigLO } from '#tables/home/PlantSeedConfigLO';

export default rows(PlantSeedConfigLO, [
  {
    id: 1,
    name: '青菜',
    desc: '寻常菜蔬，人人会种。',
    icon: 'herb_green',
    quality: 1,
    unlockLevel: 1,
    obtainMinute: 30,
    amount: [5],
  },
  {
    id: 2,
    name: '忘忧草',
    desc: '入茶可解百愁。',
    icon: 'herb_flower',
    quality: 2,
    unlockLevel: 3,
    serverCost: true,
    costItems: '2_1501_1',
    obtainMinute: 240,
    amount: [2],
  },
]);
