import { values } from '#tables/core/TableWriter';
import { MissionTaskValueConfigLO } from '#tables/tasks/MissionTaskValueConfigLO';

export default values(MissionTaskValueConfigLO, { AUTO_POP_CONDITION: 'LEVEL_20' });
