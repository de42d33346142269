import { GuardPlayerRankConfigLO } from '#tables/convoy/GuardPlayerRankConfigLO';
import { rows } from '#tables/core/TableWriter';
import { GROUP } from './convoys';

export default rows(
  GuardPlayerRankConfigLO,
  [1, 2, 3, 4, 11, 21, 51].map((rank, index) => ({
    id: index + 1,
    group: GROUP,
    rank,
    rewards: index < 6 ? `0_1_${1200 - index * 120},2_1103_${60 - index * 9}` : '',
  })),
);
