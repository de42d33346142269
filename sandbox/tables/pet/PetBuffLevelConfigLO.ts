import { rows } from '#tables/core/TableWriter';
import { PetBuffLevelConfigLO } from '#tables/pet/PetBuffLevelConfigLO';

const LEVELS = [1, 2, 3];

/** A passive raises attributes, or is a martial art of the same number. */
export default rows(PetBuffLevelConfigLO, [
  ...LEVELS.map((level) => ({
    id: level,
    buffId: 1,
    level,
    quality: 3,
    name: '同袍',
    icon: 'friend',
    fixedValues: [{ type: 'ATTACK', value: 60 * level }],
  })),
  ...LEVELS.map((level) => ({ id: 10 + level, buffId: 2, level, quality: 5, name: '护主', icon: 'skill_2' })),
]);
