import { rows } from '#tables/core/TableWriter';
import { PetBuffLevelConfigLO } from '#tables/PetBuffLevelConfigLO';

export default rows(
  PetBuffLevelConfigLO,
  [1, 2, 3].map((level) => ({
    id: level,
    buffId: 1,
    level,
    quality: 3,
    name: '同袍',
    icon: 'friend',
    fixedValues: [{ type: 'ATTACK', value: 60 * level }],
  })),
);
