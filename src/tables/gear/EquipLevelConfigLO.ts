import { Attrs } from '../core/columns';
import { Int, Rewards, table } from '../core/table';

/** Levels of the gear that drops in the idle battle. */
export const EquipLevelConfigLO = table('EquipLevelConfigLO', {
  id: Int,
  baseAttrs: Attrs,
  decomposeReward: Rewards,
});
