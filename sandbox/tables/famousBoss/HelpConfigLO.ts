import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';
import { START_HOUR } from './invasion';

export default rows(HelpConfigLO, [
  {
    id: 'FAMOUS_BOSS_HELP',
    desc: '天魔入侵',
    content: [
      `天魔每日${START_HOUR}:00现身，群侠可同场诛魔，离开后战斗仍会继续。`,
      '越到后来，每次出手所得的积分越多。',
      '倒地后可静候复活，也可支付元宝立即再战，等得越久，价钱越低。',
      '活动结束后按积分排名发放奖励；天魔所剩血量越少，拍品的品级越高。',
    ].join('<br/>'),
  },
]);
