import { dict, Float, Int, table } from '../core/table';

/** Values of the monsters of the Bodhidharma trial, by the strength of their wave. */
export const DharmaMonsterLevelConfigLO = table('DharmaMonsterLevelConfigLO', { id: Int, fixed: dict(Float) });
