import { Int, table } from '../core/table';

/** Paid sign-ins, by their activity. */
export const ChargeSignBaseConfigLO = table('ChargeSignBaseConfigLO', { id: Int, chargeId: Int });
