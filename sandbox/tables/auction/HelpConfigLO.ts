import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'FAMOUS_BOSS_AUCTION_HELP',
    desc: '拍卖行',
    content:
      '出价时即付全款，被人超过则如数返还。<br/>落槌时价高者得，拍品由邮件送达。<br/>买断可当场得到拍品，同一场中每买断一次，价格便涨一档。',
  },
]);
