import { rows } from '#tables/core/TableWriter';
import { ChatBubbleConfigLO } from '#tables/player/ChatBubbleConfigLO';

export default rows(ChatBubbleConfigLO, [
  {
    id: 1,
    name: '素笺',
    url: 'big_chat_paper',
    bubbleUrl: 'img_chat_dk1',
    init: true,
    sort: 0,
    quality: 1,
    Desc: '初入江湖',
  },
  {
    id: 2,
    name: '荷塘',
    url: 'big_chat_lotus',
    bubbleUrl: 'img_chat_dk2',
    condition: 'LEVEL_30',
    sort: 1,
    quality: 2,
    lockDesc: '30级后获得',
    fixedValues: [{ type: 'HP', value: 300 }],
  },
  {
    id: 3,
    name: '金笺',
    url: 'big_chat_gold_scroll',
    bubbleUrl: 'img_chat_dk2',
    quality: 4,
    sort: 3,
    lockDesc: '江湖问答榜首',
    rewardDesc: '聊天气泡，得之即可使用。',
    fixedValues: [{ type: 'ATTACK', value: 100 }],
  },
]);
