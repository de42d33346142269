import { values } from '#tables/core/TableWriter';
import { EvilValleyValueConfigLO } from '#tables/evilValley/EvilValleyValueConfigLO';
import { COURAGE } from './valley';

export default values(EvilValleyValueConfigLO, { VITALITY_ID: COURAGE, MALL_EXEUNIT: 'MALL_ENTER' });
