import { GuardCorpsAchieveConfigLO } from '#tables/convoy/GuardCorpsAchieveConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(
  GuardCorpsAchieveConfigLO,
  [10, 30, 60, 100, 200, 350, 500].map((id, step) => ({
    id,
    name: `帮派拦截${id}次`,
    rewards: `0_1_${(step + 1) * 30},2_1102_${(step + 1) * 5}`,
  })),
);
