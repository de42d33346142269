import { Int, table } from '../core/table';

/** The cells for buffs in the endless trial. The climb of the day unlocks them one by one. */
export const EndlessCellConfigLO = table('EndlessCellConfigLO', { id: Int, unLockLevel: Int });
