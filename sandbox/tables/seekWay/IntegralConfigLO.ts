import { rows } from '#tables/core/TableWriter';
import { IntegralConfigLO } from '#tables/item/IntegralConfigLO';
import { SEEK_POINTS } from './season';

export default rows(IntegralConfigLO, [
  {
    id: SEEK_POINTS,
    name: '问道令',
    desc: '问道途中的凭信，可在问道坊兑换。',
    url: 'ware_token_gold_道',
    quality: 4,
    gainType: [{ type: 'SEEK_WAY', actionName: '前往' }],
  },
]);
