import { Figure } from '../core/columns';
import { Float, Int, Lang, list, Rewards, Text, table } from '../core/table';

/** Spirit pets. */
export const SuperPetConfigLO = table('SuperPetConfigLO', {
  id: Int,
  name: Lang,
  quality: Int,
  petDesc: Lang,
  initIntelligence: Int,
  skillId: Int,
  petImg: Text,
  petBaseImg: Text,
  petHandBookImg: Text,
  petModelId: Figure,
  modelScale: Float,
  initValueLimit: list(Float),
  rewards: Rewards,
});
