import { values } from '#tables/core/TableWriter';
import { SystemConfigValueLO } from '#tables/main/SystemConfigValueLO';

export default values(SystemConfigValueLO, {});
