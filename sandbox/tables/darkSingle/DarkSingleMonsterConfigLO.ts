import { rows } from '#tables/core/TableWriter';
import { DarkSingleMonsterConfigLO } from '#tables/darkSingle/DarkSingleMonsterConfigLO';

const strength = (HP: number, ATTACK: number) => ({ HP, ATTACK, DEFEND: 0.1 });

export default rows(DarkSingleMonsterConfigLO, [
  { id: 1, modeId: 1501, dynamics: strength(4, 3) },
  { id: 2, modeId: 1502, dynamics: strength(3, 3.5) },
  { id: 3, modeId: 1503, dynamics: strength(5, 3) },
  { id: 4, modeId: 1309, dynamics: strength(9, 4), isBoss: true },
]);
