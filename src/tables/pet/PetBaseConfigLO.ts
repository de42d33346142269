import { Attrs, Figure } from '../core/columns';
import { Cost, Float, Int, Lang, list, Reward, Text, table } from '../core/table';

/** Kinds of companions. Their pictures come with the row class `PetBaseConfig`. */
export const PetBaseConfigLO = table('PetBaseConfigLO', {
  id: Int,
  name: Lang,
  quality: Int,
  desc: Lang,
  signature: Lang,
  model: Figure,
  lBodyImg: Text,
  shadowIcon: Text,
  elementType: Text,
  /** Tags of `ModuleSkillConfigLO`. */
  petSkills: list(Text),
  hideAttrs: Attrs,
  /** Its fragment, and how many of them make one companion. Stars are paid with it too. */
  baseRewards: Reward,
  resetCosts: Cost,
  /** The lowest key of a soul passive. */
  cellNumber: Int,
  /** Its life, attack and defence in the idle battle, as multiples of the player's. */
  playerRates: list(Float),
  /** 1: the ranking honours who raises it first. */
  isInRank: Int,
});
