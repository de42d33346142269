import { values } from '#tables/core/TableWriter';
import { TeamTowerValueConfigLO } from '#tables/teamTower/TeamTowerValueConfigLO';
import { levelOf } from '../../functions/levels';

export default values(TeamTowerValueConfigLO, { TEAM_ENTER_STATE_CONDITION: `LEVEL_${levelOf('TEAM_DUNGEON')}` });
