import { Bool, Int, list, table } from '../core/table';

/** The waves of a map's group. */
export const DarkSingleMonsterSelectLO = table('DarkSingleMonsterSelectLO', {
  id: Int,
  group: Int,
  /** From 1. */
  point: Int,
  /** It comes so long after the map has begun at the latest. */
  delaySeconds: Int,
  /** Rows of `DarkSingleShowOutLO`. */
  ramdomList: list(Int),
  left: Bool,
});
