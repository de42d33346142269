import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { LOSS_CHEST, WIN_CHEST } from './war';

const chest = { useType: 'BOX', gainType: [{ type: 'CORPS_MATCH', actionName: '前往' }] };

export default rows(ItemConfigLO, [
  {
    ...chest,
    id: WIN_CHEST,
    name: '凯旋宝箱',
    desc: '一轮帮派挑战赛得胜，参战者人人有份。',
    url: 'open-treasure-chest',
    quality: 5,
    useContent: 'BOX_WAR_WIN',
    sort: 5,
  },
  {
    ...chest,
    id: LOSS_CHEST,
    name: '砺剑宝箱',
    desc: '虽败犹荣，来日再战。',
    url: 'ware_locked-chest_steel_剑',
    quality: 3,
    useContent: 'BOX_WAR_LOSS',
    sort: 4,
  },
]);
