import { rows } from '#tables/core/TableWriter';
import { InstallationConfigLO } from '#tables/home/InstallationConfigLO';

export default rows(InstallationConfigLO, [
  { id: 1, name: '练功房', minIcon: 'house_train', exeUnit: 'MARTIAL_ARTS_ENTER' },
  { id: 2, name: '药庐', minIcon: 'house_herb', buyCosts: '0_0_20000', lockCondition: 'LEVEL_20' },
  {
    id: 3,
    name: '铸剑坊',
    minIcon: 'house_forge',
    buyCosts: '0_0_50000',
    lockCondition: 'LEVEL_30',
    exeUnit: 'EQUIP_ENTER',
  },
]);
