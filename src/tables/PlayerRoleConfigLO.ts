import { Attrs } from './core/columns';
import { Bool, Costs, Int, Lang, Text, table } from './core/table';

/** Figures that the player can wear. */
export const PlayerRoleConfigLO = table('PlayerRoleConfigLO', {
  id: Int,
  boundary: Int,
  name: Lang,
  sex: Int,
  model: Int,
  baseIcon: Int,
  unlockConditionId: Text,
  costItems: Costs,
  isInit: Bool,
  isLimit: Bool,
  charmValue: Int,
  fixedValues: Attrs,
  wearFixedValues: Attrs,
  activeDesc: Lang,
  sort: Int,
});
