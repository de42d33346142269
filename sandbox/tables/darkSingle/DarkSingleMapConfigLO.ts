import { rows } from '#tables/core/TableWriter';
import { DarkSingleMapConfigLO } from '#tables/darkSingle/DarkSingleMapConfigLO';
import { MAPS } from './dreams';

export default rows(DarkSingleMapConfigLO, MAPS);
