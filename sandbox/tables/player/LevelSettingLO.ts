import { rows } from '#tables/core/TableWriter';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';

export default rows(
  LevelSettingLO,
  Array.from({ length: 200 }, (_, index) => {
    const id = index + 1;
    return {
      id,
      exp: 1000 + 250 * index * id,
      fixedValues: [
        { type: 'HP', value: 2000 + 400 * index },
        { type: 'ATTACK', value: 200 + 40 * index },
        { type: 'DEFEND', value: 60 + 12 * index },
        { type: 'SPEED', value: 100 + 2 * index },
        { type: 'MP', value: 1000 },
        { type: 'CRITICAL', value: 0.15 },
      ],
      fightRation: { LEVEL_RATIO: 1 },
    };
  }),
);
