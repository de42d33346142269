import { values } from '#tables/core/TableWriter';
import { SuperValueConfigLO } from '#tables/shop/SuperValueConfigLO';

export default values(SuperValueConfigLO, { SUPER_POP_CONDITON: 'LEVEL_20' });
