import { rows } from '#tables/core/TableWriter';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';

const STAGES = 13;

export default rows(
  MartialArtsStageCostConfigLO,
  Array.from({ length: STAGES }, (_, index) => {
    const stage = index + 1;
    return {
      id: stage,
      levelLimit: 10 * stage,
      costItems: `2_1102_${5 * stage},0_0_${1000 * stage}`,
      starCosts: stage < 3 ? undefined : { [stage < 8 ? 3 : 4]: 1 },
      fixedValues: [
        { type: 'HP', value: 80 * index },
        { type: 'ATTACK', value: 6 * index },
        { type: 'DEFEND', value: 2 * index },
      ].filter(({ value }) => value > 0),
    };
  }),
);
