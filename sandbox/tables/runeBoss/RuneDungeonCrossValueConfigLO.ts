import { values } from '#tables/core/TableWriter';
import { RuneDungeonCrossValueConfigLO } from '#tables/runeBoss/RuneDungeonCrossValueConfigLO';
import { RUNE_ORDER } from './bosses';

export default values(RuneDungeonCrossValueConfigLO, {
  START_CORN: '0 0 0 * * ?',
  SETTLE_CORN: '0 59 23 * * ?',
  CHALLENGE_ITEM: `2_${RUNE_ORDER}_1`,
  BUY_CHALLENGE_ITEM_COST: '0_1_50',
  BUY_CHALLENGE_ITEM_TIMES_LIMIT: 5,
  DAILY_FREE_TIMES: 3,
});
