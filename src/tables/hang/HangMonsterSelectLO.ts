import { Int, list, table } from '../core/table';

/** Waves of the idle battle's blocks. */
export const HangMonsterSelectLO = table('HangMonsterSelectLO', {
  id: Int,
  hangId: Int,
  point: Int,
  ramdomList: list(Int),
});
