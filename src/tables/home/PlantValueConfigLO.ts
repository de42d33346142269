import { constants, Int, Lang, list, Rewards, Text } from '../core/table';

/** Constants of the fields. */
export const PlantValueConfigLO = constants('PlantValueConfigLO', {
  PRIVILEGE_ID: Int,
  PRIVILEGE_DAYS: Int,
  PRIVILEGE_CHARGE_ID: Int,
  PRIVILEGE_DESCS: list(Lang),
  ACTIVE_PRIVILEGE_REWARDS: Rewards,
  /** The tradesman's shop. */
  MALL_ID: Text,
  VIEW_DESC: Lang,
  /** "{name}" is the seed's, "{amount}" how many fruits it bears, "{time}" the minutes until then. */
  VIEW_SEED_DESC: Lang,
  /** "$1" is the level. */
  PLANT_CONDITION_DESC: Lang,
});
