import { Figure } from '../core/columns';
import { Bool, dict, Float, Int, list, Text, table } from '../core/table';

/** Monsters of the idle battle. */
export const HangMonsterConfigLO = table('HangMonsterConfigLO', {
  id: Int,
  modeId: Figure,
  skillIds: list(Text),
  /** Factors on the values of the block's `HangMonsterLevelConfigLO` row. */
  dynamics: dict(Float),
  isBoss: Bool,
});
