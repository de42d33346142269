import { ChargeLotteryConfigLO } from '#tables/chargeActivities/ChargeLotteryConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(ChargeLotteryConfigLO, []);
