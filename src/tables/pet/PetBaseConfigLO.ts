import { Float, Int, Lang, list, Reward, Text, table } from '../core/table';

/** Kinds of companions. */
export const PetBaseConfigLO = table('PetBaseConfigLO', {
  id: Int,
  name: Lang,
  quality: Int,
  desc: Lang,
  model: Int,
  headImg: Text,
  roundImg: Text,
  cardImg: Text,
  lBodyImg: Text,
  qualityBg: Text,
  qualityBottom: Text,
  qualityFrame: Text,
  recruitQualityBg: Text,
  recruitQualityFrame: Text,
  /** Tags of `ModuleSkillConfigLO`. */
  petSkills: list(Text),
  baseRewards: Reward,
  /** Its life, attack and defence in the idle battle, as multiples of the player's. */
  playerRates: list(Float),
});
