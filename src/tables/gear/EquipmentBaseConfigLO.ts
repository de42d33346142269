import { Attrs } from '../core/columns';
import { Int, Lang, list, Rewards, Text, table } from '../core/table';

/** Artifact souls. */
export const EquipmentBaseConfigLO = table('EquipmentBaseConfigLO', {
  id: Int,
  /** The `equipType` of its slot. */
  type: Text,
  name: Lang,
  icon: Text,
  desc: Lang,
  quality: Int,
  suitType: Text,
  skillGroupId: Int,
  randomAttrGroups: list(Int),
  fixedValues: Attrs,
  rewards: Rewards,
});
