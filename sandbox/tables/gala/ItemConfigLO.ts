import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { TALLY, WINE } from './activities';

export default rows(ItemConfigLO, [
  {
    id: WINE,
    name: '陈年花雕',
    desc: '埋在桂树下的老酒，开坛十里香。可在满城花宴中添入酒缸。',
    url: 'ware_jar_red_酒',
    quality: 4,
    sort: 13,
    gainType: [
      { type: 'GALA_LIMIT_MALL', actionName: '前往' },
      { type: 'GALA_MAIN', actionName: '前往' },
    ],
  },
  {
    id: TALLY,
    name: '流觞酒筹',
    desc: '席间行令的酒筹，每添一坛酒可得一枚。可在花宴市集中兑换珍品。',
    url: 'ware_charm_jade_筹',
    quality: 3,
    sort: 14,
    gainType: [{ type: 'GALA_MAIN', actionName: '前往' }],
  },
]);
