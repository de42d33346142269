import { rows } from '#tables/core/TableWriter';
import { SignCountersignSettingLO } from '#tables/sign/SignCountersignSettingLO';

export default rows(
  SignCountersignSettingLO,
  [20, 40, 60, 100].map((gold, id) => ({ id, costItems: `0_1_${gold}` })),
);
