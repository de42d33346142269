import { rows } from '#tables/core/TableWriter';
import { HangMonsterConfigLO } from '#tables/hang/HangMonsterConfigLO';

export default rows(
  HangMonsterConfigLO,
  [101, 102, 103, 104, 105, 106].map((modeId, index) => ({
    id: index + 1,
    modeId,
    dynamics: { HP: 0.8 + 0.2 * index, ATTACK: 0.9 + 0.1 * index, DEFEND: 1, SPEED: 1 },
    isBoss: index === 5,
  })),
);
