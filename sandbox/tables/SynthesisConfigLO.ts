import { rows } from '#tables/core/TableWriter';
import { SynthesisConfigLO } from '#tables/SynthesisConfigLO';

/** How many pieces of a thing make the whole. */
export default rows(SynthesisConfigLO, [
  { id: 1, synthesisCostCode: 1201, synthesisRewardCode: 1202, costItems: '2_1201_30', previewReward: '2_1202_1' },
  { id: 2, synthesisCostCode: 1211, synthesisRewardCode: 804, costItems: '2_1211_50', previewReward: '209_804_1' },
  { id: 3, synthesisCostCode: 1212, synthesisRewardCode: 703, costItems: '2_1212_30', previewReward: '209_703_1' },
  { id: 4, synthesisCostCode: 1213, synthesisRewardCode: 1, costItems: '2_1213_20', previewReward: '103_1_1' },
]);
