import { Int, table } from '../core/table';

/** The six multipliers of a lucky wheel; `baseId` is its activity. */
export const LuckyWheelMultiConfigLO = table('LuckyWheelMultiConfigLO', { id: Int, baseId: Int, multiplate: Int });
