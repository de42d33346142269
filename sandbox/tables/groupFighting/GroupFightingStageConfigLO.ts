import { rows } from '#tables/core/TableWriter';
import { GroupFightingStageConfigLO } from '#tables/groupFighting/GroupFightingStageConfigLO';
import { STAGES } from './stages';

export default rows(GroupFightingStageConfigLO, STAGES);
