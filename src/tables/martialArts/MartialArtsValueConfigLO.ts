import { Cost, constants, Int, list, Text } from '../core/table';

export const MartialArtsValueConfigLO = constants('MartialArtsValueConfigLO', {
  /** Levels that a card may be ahead of the weakest one of a full lineup. */
  MARTIAL_ARTS_LEVEL_RANGE: Int,
  FEATURE_DISTINGUISH_CONDITION_ID: Text,
  /** Servers that opened before this time know all stars: "2024-01-01 00:00:00". */
  UPGRADE_STAR_SPLIT: Text,
  /** The highest star on servers that opened later. */
  UPGRADE_STAR_CONDITION_REQUIRE: Int,
  ONE_KEY_UPGRAD_CONDITIONID: Text,
  TOGETHER_OPEN_CONDITION: Text,
  /** How many levels one tap may add. */
  UPGRAD_AMOUNT: list(Int),
  /** The quick up-star leaves cards of this star alone. */
  ONE_KEY_UPSTAR: Int,
  /** The most materials of one quick up-star; 0 for no limit. */
  ONE_KEY_UPSTAR_COMPRESS_NUM: Int,
  /** The highest star that the same-name up-star leads to, and what opens it. */
  ONE_KEY_UPGRAD_STAR_LIMIT: Int,
  ONE_KEY_UPGRAD_STAR_CONDITIONID: Text,
  /** The condition from which on a card shows its moves, and the one from which on it has slots for them. */
  ZHAOSHI_WEAR_CONDITIONID: Text,
  XINFA_OPEN_CONDITION: Text,
  /** Stands for the handbook's experience. */
  HAND_BOO_EXP_COST: Cost,
});
