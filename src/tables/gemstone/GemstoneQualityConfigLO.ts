import { Int, Text, table } from '../core/table';

/** The frame of a gemstone, by its quality. */
export const GemstoneQualityConfigLO = table('GemstoneQualityConfigLO', { id: Int, icon: Text });
