import { Costs, Int, Text, table } from '../core/table';

/** Levels of furniture; several pieces may share them. */
export const InstallationFurnitureLevelConfigLO = table('InstallationFurnitureLevelConfigLO', {
  id: Int,
  levelType: Text,
  level: Int,
  /** The level of the building at which a piece can reach this one. */
  installLevel: Int,
  /** The cost of the next level. */
  costItemList: Costs,
});
