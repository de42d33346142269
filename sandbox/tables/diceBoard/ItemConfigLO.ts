import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { DICE } from './activities';

export default rows(ItemConfigLO, [
  {
    id: DICE,
    name: '象牙骰',
    desc: '牙雕的骰子，掷出几点便走几步。可在云游四方中投掷一次。',
    url: 'ware_rolling-dices_paper',
    quality: 4,
    sort: 11,
    gainType: [
      { type: 'RICH_MAN_TASK', actionName: '前往' },
      { type: 'RICHMAN_LIMIT_GIFT', actionName: '前往' },
    ],
  },
]);
