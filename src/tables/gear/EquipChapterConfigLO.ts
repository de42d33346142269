import { dict, Int, table } from '../core/table';

/** What gear drops in each chapter of the idle battle. */
export const EquipChapterConfigLO = table('EquipChapterConfigLO', {
  id: Int,
  qualityWeight: dict(Int),
});
