import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { IMMORTALS, VISITING_CARD } from './immortals';

const gainType = [{ type: 'MALL_ENTER', actionName: '购买' }];

/** Name, emblem, quality, favour points, and the one immortal who takes it. */
const GIFTS = [
  ['雨前龙井', 'teapot-leaves', 1, 5, ''],
  ['羊脂玉佩', 'ware_pendant_paper', 3, 30, ''],
  ['焦尾古琴', 'long-zither', 4, 80, ''],
  ['洛神赋图', 'ware_scroll-unfurled_rose', 5, 200, 7501],
  ['青莲酒葫', 'ware_drinking-gourd_jade', 5, 200, 7503],
] as const;

export default rows(ItemConfigLO, [
  ...GIFTS.map(([name, url, quality, points, takerId], index) => ({
    id: 1502 + index,
    name,
    desc: `赠予${IMMORTALS.find(({ id }) => id === takerId)?.name ?? '仙人'}，好感度增加${points}点。`,
    url,
    quality,
    sort: 50,
    useType: 'IMMORTAL_GIFT',
    useContent: `${points},${takerId}`,
    gainType,
  })),
  {
    id: VISITING_CARD,
    name: '访仙帖',
    desc: '持帖登门，可邀仙人出山。多余的可在易物摊换取招募令。',
    url: 'ware_card_ice_仙',
    quality: 4,
    sort: 51,
    gainType,
  },
]);
