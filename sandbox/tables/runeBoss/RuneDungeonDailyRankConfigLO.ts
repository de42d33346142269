import { rows } from '#tables/core/TableWriter';
import { RuneDungeonDailyRankConfigLO } from '#tables/runeBoss/RuneDungeonDailyRankConfigLO';
import { BOSSES, GROUPS } from './bosses';

const PLACES = [
  { rank: 1, gold: 800, charms: 10 },
  { rank: 2, gold: 600, charms: 8 },
  { rank: 4, gold: 400, charms: 5 },
  { rank: 11, gold: 200, charms: 3 },
  { rank: 51, gold: 100, charms: 1 },
];

export default rows(
  RuneDungeonDailyRankConfigLO,
  GROUPS.flatMap(({ day, factor }, group) =>
    BOSSES.flatMap(({ id: bossId }) =>
      PLACES.map(({ rank, gold, charms }, place) => ({
        id: 1000 * (group + 1) + 100 * Number(bossId) + place,
        day,
        bossId,
        rank,
        rewards: `0_1_${gold * factor},2_1401_${Math.ceil(charms * factor)}`,
      })),
    ),
  ),
);
