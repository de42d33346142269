import { Attrs } from '../core/columns';
import { Int, Text, table } from '../core/table';

/** The trammels that open as the refine stage rises. */
export const EquipTrammelsLvConfigLO = table('EquipTrammelsLvConfigLO', {
  id: Int,
  /** The row that has to be active first; 0 at the start of a chain. */
  preId: Int,
  stageLimit: Int,
  fixedValues: Attrs,
  /** "ADD" or "SUB". */
  type: Text,
});
