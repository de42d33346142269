import { Float, Int, table } from '../core/table';

/** Anger from damage; the id is the damage in thousandths of the unit's maximum HP from which the row holds. */
export const SHAngerConfigLO = table('SHAngerConfigLO', { id: Int, addAnger: Float });
