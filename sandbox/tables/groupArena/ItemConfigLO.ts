import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { LEAGUE_CARD, LEAGUE_CARD_GOODS } from './league';

export default rows(ItemConfigLO, [
  {
    id: LEAGUE_CARD,
    name: '群英帖',
    desc: '递上一帖，向群英会中的同组高手挑战一次。每日补足五张，购得的另计。',
    url: 'ware_card_jade_英',
    quality: 4,
    gainType: [{ type: `${LEAGUE_CARD_GOODS}`, actionName: '购买' }],
  },
]);
