import { dict, Float, Int, Lang, Reward, table } from '../core/table';

/** What all that was spent on attributes unlocks; the id is the sum. A row is a stage, a buff or a reward. */
export const PetDungeonAttrScoreConfigLO = table('PetDungeonAttrScoreConfigLO', {
  id: Int,
  /** The attributes of a stage. */
  attrs: dict(Float),
  stageName: Lang,
  stage: Int,
  buffId: Int,
  rewards: Reward,
});
