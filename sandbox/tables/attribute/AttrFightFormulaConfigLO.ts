import { AttrFightFormulaConfigLO } from '#tables/attribute/AttrFightFormulaConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(
  AttrFightFormulaConfigLO,
  ['ATTACK', 'HP', 'DEFEND', 'SPEED'].map((type, index) => ({
    id: index + 1,
    type,
    fightKey: `${type}_SCORE`,
    formula: `SCORE:${type}`,
  })),
);
