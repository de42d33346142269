import { rows } from '#tables/core/TableWriter';
import { PetStageUpBaseConfigLO } from '#tables/pet/PetStageUpBaseConfigLO';

export default rows(
  PetStageUpBaseConfigLO,
  [3, 4, 5].flatMap((quality) =>
    [1, 2, 3, 4, 5].map((stage) => ({
      id: quality * 10 + stage,
      quality,
      stage,
      fixedValues: [
        { type: 'ATTACK', value: 30 * quality * stage },
        { type: 'HP', value: 300 * quality * stage },
      ],
      skillLvList: [stage],
      costNum: 10 * stage,
    })),
  ),
);
