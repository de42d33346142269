import { rows } from '#tables/core/TableWriter';
import { InstallTimeQueueSpeedUpBuyConfigLO } from '#tables/installation/InstallTimeQueueSpeedUpBuyConfigLO';

export default rows(InstallTimeQueueSpeedUpBuyConfigLO, [
  { id: 1701, costMallId: 6601 },
  { id: 1702, costMallId: 6602 },
]);
