import { rows } from '#tables/core/TableWriter';
import { FamousBossReviveConfigLO } from '#tables/famousBoss/FamousBossReviveConfigLO';

/** Each death costs more patience, or more gold for what is left of the wait. */
export default rows(FamousBossReviveConfigLO, [
  { id: 1, reviveTimeSeconds: 30, onceTime: 10, costItems: '0_1_5' },
  { id: 2, reviveTimeSeconds: 45, onceTime: 10, costItems: '0_1_8' },
  { id: 3, reviveTimeSeconds: 60, onceTime: 10, costItems: '0_1_10' },
  { id: 4, reviveTimeSeconds: 90, onceTime: 10, costItems: '0_1_12' },
]);
