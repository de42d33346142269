import { CLOSED } from '#sandbox/functions/ui';
import { values } from '#tables/core/TableWriter';
import { MissionTaskValueConfigLO } from '#tables/tasks/MissionTaskValueConfigLO';

/** Each mission shows its window when it begins: a second time would only interrupt. */
export default values(MissionTaskValueConfigLO, { AUTO_POP_CONDITION: CLOSED });
