import { rows } from '#tables/core/TableWriter';
import { LouLanUIAccmulateConfigLO } from '#tables/loulan/LouLanUIAccmulateConfigLO';

export default rows(LouLanUIAccmulateConfigLO, []);
