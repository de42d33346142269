import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'ANSWERING_HELP',
    desc: '江湖问答',
    content:
      '每日可任选一门，限时十分钟作答十题。<br/>答对得分，各门分别排名，奖励当天由邮件送达。<br/>答题数目不论对错，均可累计领奖。',
  },
]);
