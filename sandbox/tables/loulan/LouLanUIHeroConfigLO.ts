import { rows } from '#tables/core/TableWriter';
import { LouLanUIHeroConfigLO } from '#tables/loulan/LouLanUIHeroConfigLO';

export default rows(LouLanUIHeroConfigLO, []);
