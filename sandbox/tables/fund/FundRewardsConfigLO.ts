import { rows } from '#tables/core/TableWriter';
import { FundRewardsConfigLO } from '#tables/fund/FundRewardsConfigLO';
import { FUNDS, levelsOf } from './funds';

export default rows(FundRewardsConfigLO, FUNDS.flatMap(levelsOf));
