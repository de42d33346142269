import { Figure } from '../core/columns';
import { Bool, dict, Float, Int, list, Text, table } from '../core/table';

/** Monsters of the Bodhidharma trial. */
export const DharmaMonsterConfigLO = table('DharmaMonsterConfigLO', {
  id: Int,
  modeId: Figure,
  skillIds: list(Text),
  /** Factors on the values of the wave's `DharmaMonsterLevelConfigLO` row. */
  dynamics: dict(Float),
  isBoss: Bool,
});
