import { constants, list, Text } from '../core/table';

/** Constants of the gemstones. */
export const GemstoneValueConfigLO = constants('GemstoneValueConfigLO', { GEMSTONE_TRANSFORM_CURRENCY: list(Text) });
