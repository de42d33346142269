import { Float, Int, table } from '../core/table';

/** How well a martial art turns its elements into damage; the id is the sum of its gemstones' levels. */
export const ElementLvConfigLO = table('ElementLvConfigLO', { id: Int, conversionRate: Float });
