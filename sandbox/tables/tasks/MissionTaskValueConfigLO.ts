import { values } from '#tables/core/TableWriter';
import { MissionTaskValueConfigLO } from '#tables/tasks/MissionTaskValueConfigLO';
import { END_OF_ROAD } from './road';

/** The first mission shows its window when it begins: this reminds those who have forgotten it since. */
export default values(MissionTaskValueConfigLO, { AUTO_POP_CONDITION: `LEVEL_${END_OF_ROAD + 5}` });
