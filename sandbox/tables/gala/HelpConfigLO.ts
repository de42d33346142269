import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'GALA_INFO_HELP',
    desc: '赴宴须知',
    content:
      '<color=#b23a2e>添酒</color><br/>将花雕添入酒缸，每坛得酒筹一枚。每日添满所定坛数，便有好礼；缸中之酒次日重新斟起。<br/><br/>' +
      '<color=#b23a2e>共襄盛宴</color><br/>全服侠士所添之酒合在一处，每满一档，人人可领一份。<br/><br/>' +
      '<color=#b23a2e>献酒榜</color><br/>花宴散席时，按添酒坛数排定名次，奖励以邮件奉上。<br/><br/>' +
      '<color=#b23a2e>花宴市集</color><br/>市集共有数家铺子，在前一家消费足够，后一家便开门迎客。<br/><br/>' +
      '<color=#b23a2e>薪火相传</color><br/>充值任意金额可得红包一个，须在时限内发出。发出后，每位侠士可领一份，先到先得。',
  },
  {
    id: 'GALA_ENVELOP_HELP',
    desc: '薪火相传',
    content:
      '充值任意金额、使用代金券可触发薪火相传。<br/>购买代金券不使用不触发薪火相传。<br/>红包须在时限内发出，发出后自己也有一份。',
  },
]);
