import { Int, Text, table } from '../core/table';

/** The places of immortals in a lineup. */
export const ImmortalBattleConfigLO = table('ImmortalBattleConfigLO', { id: Int, conditionId: Text });
