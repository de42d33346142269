import { ChargeLotteryRewardConfigLO } from '#tables/chargeActivities/ChargeLotteryRewardConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(ChargeLotteryRewardConfigLO, []);
