import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { TICKET } from './weapons';

export default rows(ItemConfigLO, [
  {
    id: TICKET,
    name: '淬火玄铁',
    quality: 4,
    url: 'anvil-impact',
    desc: '百炼而成的玄铁，可用于淬炼暗器。',
    sort: 56,
    gainType: [{ type: 'MALL_ENTER', actionName: '购买' }],
  },
]);
