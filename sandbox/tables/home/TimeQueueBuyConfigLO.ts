import { rows } from '#tables/core/TableWriter';
import { TimeQueueBuyConfigLO } from '#tables/home/TimeQueueBuyConfigLO';
import { HIRED_MINUTES } from './buildings';

export default rows(TimeQueueBuyConfigLO, [
  { id: 1, type: 'INSTALLATION', times: 1, time: HIRED_MINUTES, price: '0_1_200' },
  { id: 2, type: 'INSTALLATION', times: 3, time: HIRED_MINUTES, cost: '0_1_100', price: '0_1_200' },
  { id: 3, type: 'INSTALLATION', times: 99, time: HIRED_MINUTES, cost: '0_1_200' },
]);
