import { rows } from '#tables/core/TableWriter';
import { HSelectChainConfigLO } from '#tables/HSelectChainConfigLO';

export default rows(HSelectChainConfigLO, [
  { id: 'ENEMIES', selectIds: ['ALL_ENEMY'] },
  { id: 'ENEMY', selectIds: ['SELECTABLE', 'NEAREST'] },
  { id: 'SELF', selectIds: ['SELF'] },
]);
