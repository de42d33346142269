import { values } from '#tables/core/TableWriter';
import { GuideValueConfigLO } from '#tables/guides/GuideValueConfigLO';

export default values(GuideValueConfigLO, { APPOINT_TASK_ID: 5 });
