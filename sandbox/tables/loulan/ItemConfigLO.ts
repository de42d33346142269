import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { tokenWorth } from '../activity/tokens';
import { BELL } from './activities';

export default rows(ItemConfigLO, [
  {
    id: BELL,
    name: '驼铃',
    desc: `循着铃声，便能找到黄沙下的古城。可在楼兰寻宝中寻宝一次。${tokenWorth(BELL)}`,
    url: 'ringing-bell',
    quality: 4,
    sort: 12,
    gainType: [
      { type: 'LOULAN_BOOST_1', actionName: '前往' },
      { type: 'LOULAN_SIGN', actionName: '前往' },
    ],
  },
]);
