import { GuardPlayerAchieveConfigLO } from '#tables/convoy/GuardPlayerAchieveConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(
  GuardPlayerAchieveConfigLO,
  [1, 3, 5, 10, 20, 35, 50].map((id, step) => ({
    id,
    name: `个人拦截${id}次`,
    rewards: `0_1_${(step + 1) * 20},2_1102_${(step + 1) * 5}`,
  })),
);
