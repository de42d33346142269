import { rows } from '#tables/core/TableWriter';
import { SynthesisConfigLO } from '#tables/SynthesisConfigLO';

export default rows(SynthesisConfigLO, [
  { id: 1, synthesisCostCode: 1201, synthesisRewardCode: 1202, costItems: '2_1201_30', previewReward: '2_1202_1' },
]);
