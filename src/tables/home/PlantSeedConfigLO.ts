import { Bool, Cost, Int, Lang, list, Text, table } from '../core/table';

/** Seeds of the homestead's fields. */
export const PlantSeedConfigLO = table('PlantSeedConfigLO', {
  id: Int,
  name: Lang,
  desc: Lang,
  icon: Text,
  quality: Int,
  unlockLevel: Int,
  serverCost: Bool,
  costItems: Cost,
  obtainMinute: Int,
  amount: list(Int),
});
