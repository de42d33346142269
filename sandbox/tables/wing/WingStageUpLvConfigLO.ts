import { rows } from '#tables/core/TableWriter';
import { WingStageUpLvConfigLO } from '#tables/wing/WingStageUpLvConfigLO';
import { LEVELS_A_STAGE, WING_STAGE_PILL, WING_STAGES } from './wings';

export default rows(
  WingStageUpLvConfigLO,
  Array.from({ length: WING_STAGES }, (_, below) => ({
    id: below + 1,
    maxLevel: (below + 1) * LEVELS_A_STAGE,
    attributesByStage: [
      { type: 'HP', value: 50 * (below + 1) },
      ...Object.entries({ HP: 100, ATTACK: 10, DEFEND: 5 }).map(([type, value]) => ({ type, value: value * below })),
    ],
    ...(below + 1 < WING_STAGES && { costs: `2_${WING_STAGE_PILL}_${below + 1}` }),
  })),
);
