import { rows } from '#tables/core/TableWriter';
import { SynthesisConfigLO } from '#tables/item/SynthesisConfigLO';

/** How many pieces of a thing make the whole. */
export default rows(
  SynthesisConfigLO,
  [
    { pieces: 1201, count: 30, whole: 1202 },
    { pieces: 1211, count: 50, whole: 1604 },
    { pieces: 1212, count: 30, whole: 1605 },
    { pieces: 1213, count: 20, whole: 1403 },
  ].map(({ pieces, count, whole }, index) => ({
    id: index + 1,
    synthesisCostCode: pieces,
    synthesisRewardCode: whole,
    costItems: `2_${pieces}_${count}`,
    previewReward: `2_${whole}_1`,
  })),
);
