import { HSelectChainConfigLO } from '#tables/battle/HSelectChainConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(HSelectChainConfigLO, [
  { id: 'ENEMIES', selectIds: ['ALL_ENEMY'] },
  { id: 'ENEMY', selectIds: ['SELECTABLE', 'NEAREST'] },
  { id: 'SELF', selectIds: ['SELF'] },
]);
