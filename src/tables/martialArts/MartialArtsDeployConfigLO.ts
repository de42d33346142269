import { Bool, Int, Text, table } from '../core/table';

/** Slots of the lineup. The first assist slot is that of the footwork. */
export const MartialArtsDeployConfigLO = table('MartialArtsDeployConfigLO', {
  id: Int,
  assistSlot: Bool,
  slotId: Int,
  conId: Text,
});
