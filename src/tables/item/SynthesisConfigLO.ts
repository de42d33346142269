import { Costs, Int, Reward, table } from '../core/table';

/** What can be composed of what. */
export const SynthesisConfigLO = table('SynthesisConfigLO', {
  id: Int,
  synthesisCostCode: Int,
  synthesisRewardCode: Int,
  costItems: Costs,
  previewReward: Reward,
});
