import { rows } from '#tables/core/TableWriter';
import { RuneDungeonCrossBaseConfigLO } from '#tables/runeBoss/RuneDungeonCrossBaseConfigLO';
import { BOSSES } from './bosses';

export default rows(
  RuneDungeonCrossBaseConfigLO,
  BOSSES.map(({ id, name, monsterId, weekdays, openDesc }, index) => ({
    id,
    name,
    monsterId,
    weekdays,
    openDesc,
    rewards: `2_140${1 + (index % 2)}_1,2_1305_1,2_1801_1,2_1304_1,0_1_1`,
  })),
);
