import { rows } from '#tables/core/TableWriter';
import { HangMonsterLevelConfigLO } from '#tables/hang/HangMonsterLevelConfigLO';

export default rows(
  HangMonsterLevelConfigLO,
  Array.from({ length: 40 }, (_, index) => ({
    id: index + 1,
    fixed: { HP: 400 + 160 * index, ATTACK: 40 + 14 * index, DEFEND: 10 + 4 * index, SPEED: 80 },
  })),
);
