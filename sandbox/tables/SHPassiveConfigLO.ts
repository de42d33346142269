import { rows } from '#tables/core/TableWriter';
import { SHPassiveConfigLO } from '#tables/SHPassiveConfigLO';

export default rows(SHPassiveConfigLO, []);
