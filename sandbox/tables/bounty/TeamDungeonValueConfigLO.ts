import { TeamDungeonValueConfigLO } from '#tables/bounty/TeamDungeonValueConfigLO';
import { values } from '#tables/core/TableWriter';

export default values(TeamDungeonValueConfigLO, {
  BATTLE_TIMES_DAILY: 2,
  BATTLE_TIMES_LIMIT: 6,
  HELP_TIMES: 5,
  ROLL_ABANDON_TIME: 15,
  MALL_ID: 'MALL_BOUNTY',
});
