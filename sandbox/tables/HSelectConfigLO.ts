import { rows } from '#tables/core/TableWriter';
import { HSelectConfigLO } from '#tables/HSelectConfigLO';

export default rows(HSelectConfigLO, [
  { id: 'ALL_ENEMY', type: 'ALL_ENEMY' },
  { id: 'NEAREST', type: 'NEAREST' },
  { id: 'SELECTABLE', type: 'SELECTABLE' },
  { id: 'SELF', type: 'SELF' },
]);
