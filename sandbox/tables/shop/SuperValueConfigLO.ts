import { values } from '#tables/core/TableWriter';
import { SuperValueConfigLO } from '#tables/shop/SuperValueConfigLO';

export default values(SuperValueConfigLO, { SUPER_POP_CONDITON: 'SUPER_VALUE_DAY_2' });
