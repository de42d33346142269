import { Formula, Text, table } from '../core/table';

/** The formulas of battles and fight power by a key such as "BATTLE:BASE_DAMAGE". */
export const FormulaLO = table('FormulaLO', { id: Text, content: Formula });
