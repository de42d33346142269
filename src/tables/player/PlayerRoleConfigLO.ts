import { Attrs, Figure } from '../core/columns';
import { Bool, Cost, Int, Lang, Text, table } from '../core/table';

/** Figures that the player can wear. */
export const PlayerRoleConfigLO = table('PlayerRoleConfigLO', {
  id: Int,
  boundary: Int,
  name: Lang,
  sex: Int,
  model: Figure,
  baseIcon: Int,
  unlockConditionId: Text,
  /** Its price, when it is bought. */
  costItems: Cost,
  isInit: Bool,
  isLimit: Bool,
  charmValue: Int,
  fixedValues: Attrs,
  wearFixedValues: Attrs,
  activeDesc: Lang,
  sort: Int,
  quality: Int,
  head: Text,
  lockDesc: Lang,
  rewardDesc: Lang,
});
