import { DharmaMonsterConfigLO } from '#tables/bodhidharmaTrial/DharmaMonsterConfigLO';
import { rows } from '#tables/core/TableWriter';
import { figureOf } from './trial';

/** How tough each kind is. */
const TOUGHNESS = { 1: 0.7, 2: 1, 3: 1.4 };

export default rows(
  DharmaMonsterConfigLO,
  Object.entries(TOUGHNESS).map(([kind, HP]) => ({
    id: Number(kind),
    modeId: figureOf(Number(kind)),
    dynamics: { HP, ATTACK: 1, DEFEND: 1, SPEED: 1 },
  })),
);
