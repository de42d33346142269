import FORMULAS from '#sandbox/tables/attribute/FormulaLO';
import ATTRIBUTES from '#sandbox/tables/attribute/PlayValuesLO';
import { AttrFightFormulaConfigLO } from '#tables/attribute/AttrFightFormulaConfigLO';
import { rows } from '#tables/core/TableWriter';
import { figure } from '#test/bench/figure';
import { useTables } from '#test/useTables';
import { AttributeMgr } from './AttributeMgr';
import { AttrSourceType } from './AttrSourceType';

const TYPES = Array.from({ length: 60 }, (_, i) => `ATTRIBUTE_${i}`);

figure('fight power after one of 15 sources has changed', { budget: 0.2 }, () => {
  const scores = TYPES.map((type, id) => ({ id, type, fightKey: `${type}_SCORE`, formula: 'SCORE:ATTACK' }));
  useTables(FORMULAS, ATTRIBUTES, rows(AttrFightFormulaConfigLO, scores));
  const values = TYPES.map((type, value) => ({ type, value }));
  const manager = AttributeMgr.ins;
  // Every source has all attributes, as for a player at the end of the game.
  for (let source = 1; source <= 15; source++) manager.register(source, () => values);
  manager.registerEvent();
  return () => manager.check(AttrSourceType.WING, false);
});
