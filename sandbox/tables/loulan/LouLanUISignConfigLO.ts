import { rows } from '#tables/core/TableWriter';
import { LouLanUISignConfigLO } from '#tables/loulan/LouLanUISignConfigLO';

export default rows(LouLanUISignConfigLO, []);
