import { rows } from '#tables/core/TableWriter';
import { FundRewardsConfigLO } from '#tables/fund/FundRewardsConfigLO';
import { FUNDS, type SampleFund } from './funds';

const SMALL_GIFTS = ['0_1_20', '2_1001_5', '2_1301_1', '0_0_20000'];

function levelsOf({ id, steps, points, days, chargeId, material, prize }: SampleFund) {
  return steps.map((step, index) => {
    const main = index === steps.length - 1 ? prize : material;
    const small = SMALL_GIFTS[index % SMALL_GIFTS.length];
    return {
      id: id * 100 + index + 1,
      baseId: id,
      // Points and days both go by the fund's id.
      content: points || days ? `${id},${step}` : `${step}`,
      ...(chargeId ? { freeRewards: small, chargeRewards: `0_1_200,${main}` } : { freeRewards: `${main},${small}` }),
    };
  });
}

export default rows(FundRewardsConfigLO, FUNDS.flatMap(levelsOf));
