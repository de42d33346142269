import { Figure } from '../core/columns';
import type { TableRow } from '../core/TableRow';
import { Bool, dict, Float, Int, list, Text, table } from '../core/table';

/** Monsters of the dark dungeon. */
export const DarkSingleMonsterConfigLO = table('DarkSingleMonsterConfigLO', {
  id: Int,
  modeId: Figure,
  /** Values in place of those of the level. */
  fixed: dict(Float),
  /** Values that are multiplied by the level's `raido`. */
  dynamics: dict(Float),
  /** Marks an elite. */
  isBoss: Bool,
  skillIds: list(Text),
});

export type DarkSingleMonsterRow = TableRow<typeof DarkSingleMonsterConfigLO>;
