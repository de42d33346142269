import { values } from '#tables/core/TableWriter';
import { SuperValueConfigLO } from '#tables/superPet/SuperValueConfigLO';

export default values(SuperValueConfigLO, { SUPER_POP_CONDITON: 'LEVEL_20' });
