import { Bool, Int, list, table } from '../core/table';

/** The waves of a map's group. */
export const DarkSingleMonsterSelectLO = table('DarkSingleMonsterSelectLO', {
  id: Int,
  group: Int,
  /** The number of the wave, from 1. */
  point: Int,
  /** The wave comes this long after the beginning of the map at the latest. */
  delaySeconds: Int,
  /** Rows of `DarkSingleShowOutLO`. */
  ramdomList: list(Int),
  left: Bool,
});
