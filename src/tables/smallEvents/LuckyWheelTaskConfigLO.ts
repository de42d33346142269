import { Int, table } from '../core/table';

/** The charges, in fen and rising, that earn spins of a lucky wheel; `baseId` is its activity. */
export const LuckyWheelTaskConfigLO = table('LuckyWheelTaskConfigLO', { id: Int, baseId: Int, money: Int });
