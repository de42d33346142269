import { rows } from '#tables/core/TableWriter';
import { GroupArenaLevelConfigLO } from '#tables/groupArena/GroupArenaLevelConfigLO';

/** Nobody falls from the lowest level or rises from the highest. */
const SHARES: [promoted: number, demoted: number][] = [
  [0.4, 0],
  [0.3, 0.1],
  [0.2, 0.2],
  [0.1, 0.3],
  [0, 0.4],
];

export default rows(
  GroupArenaLevelConfigLO,
  SHARES.map((promotionRules, index) => ({ id: index + 1, promotionRules, floorLimit: 5 })),
);
