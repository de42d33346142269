import { Int, table } from '../core/table';

/** The martial arts that the Bodhidharma trial may lend. */
export const DharmaMaConfigLO = table('DharmaMaConfigLO', { id: Int, maId: Int });
