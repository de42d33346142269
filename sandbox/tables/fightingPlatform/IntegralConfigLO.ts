import { rows } from '#tables/core/TableWriter';
import { IntegralConfigLO } from '#tables/item/IntegralConfigLO';
import { PLATFORM_POINTS } from './season';

export default rows(IntegralConfigLO, [
  {
    id: PLATFORM_POINTS,
    name: '八荒令',
    desc: '剑荡八荒的凭信，可在八荒坊兑换。',
    url: 'ware_token_gold_剑',
    quality: 4,
    gainType: [{ type: 'FIGHTING_PLATFORM', actionName: '前往' }],
  },
]);
