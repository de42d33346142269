import { HSelectConfigLO } from '#tables/battle/HSelectConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(HSelectConfigLO, [
  { id: 'ALL_ENEMY', type: 'ALL_ENEMY' },
  { id: 'NEAREST', type: 'NEAREST' },
  { id: 'SELECTABLE', type: 'SELECTABLE' },
  { id: 'SELF', type: 'SELF' },
]);
