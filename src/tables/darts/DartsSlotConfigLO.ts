import { Int, Text, table } from '../core/table';

/** The slots in which hidden weapons go into battle. */
export const DartsSlotConfigLO = table('DartsSlotConfigLO', { id: Int, conditionId: Text });
