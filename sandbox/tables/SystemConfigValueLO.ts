import { values } from '#tables/core/TableWriter';
import { SystemConfigValueLO } from '#tables/SystemConfigValueLO';

export default values(SystemConfigValueLO, {});
