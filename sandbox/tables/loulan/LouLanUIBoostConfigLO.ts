import { rows } from '#tables/core/TableWriter';
import { LouLanUIBoostConfigLO } from '#tables/loulan/LouLanUIBoostConfigLO';

export default rows(LouLanUIBoostConfigLO, []);
