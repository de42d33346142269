import { values } from '#tables/core/TableWriter';
import { GemstoneValueConfigLO } from '#tables/gemstone/GemstoneValueConfigLO';
import { GemItem } from './gemstones';

export default values(GemstoneValueConfigLO, { GEMSTONE_TRANSFORM_CURRENCY: ['0_0', `2_${GemItem.WATER}`] });
