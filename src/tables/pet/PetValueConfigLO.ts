import { Ints } from '../core/columns';
import { Bool, Cost, constants, dict, Float, Int, Text } from '../core/table';

/** Constants of the companions. */
export const PetValueConfigLO = constants('PetValueConfigLO', {
  CONDITION_ID: Text,
  PET_INIT_CELL: Int,
  /** The condition that opens each assistant's position. */
  PET_ASSIST: dict(Text),
  /** The attribute types of "HP", "ATTACK" and "DEFEND". */
  PET_BASE_TYPES: dict(Text),
  /** The stars that a companion needs for washing, and for souls. */
  PET_SUCCINCT_STAR: Int,
  PET_COMMON_OPEN: Text,
  RELEASE_MULTIPLE: Float,
  /** Only companions of this quality have a ranking. */
  RANK_QUALITY: Int,

  SOUL_CONDITION: Text,
  SOUL_QUALITY: Int,
  SOUL_RELEASE_MULTIPLE: Float,
  /** Whether souls change a companion's figure. */
  PET_SOUL_MODEL_CONDITION: Bool,

  PET_REFRESH_COST: Cost,
  PET_REFRESH_FREE_TIMES: Int,
  /** How many refreshes it takes at most until a companion of high quality comes. */
  PET_REFRESH_FLOOD_TIMES: Int,
  /** How many offers of high quality it takes until the chosen companion comes. */
  DEFINE_REFRESH_PET_TIMES: Int,
  /** The lowest quality that counts as high. */
  DEFINE_REFRESH_PET_QUALITY: Int,
  /** The kinds that can be chosen. */
  DEFINE_GOD_PET_REWARDS: Ints,
  /** The chance of each quality. */
  PET_LOTTERY_PROBABILITY: dict(Float),
});
