import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'JIANGHU_ORDER_HELP',
    desc: '江湖悬赏',
    content:
      '组队缉拿恶徒，得胜才耗次数。次数用尽，还可协助他人。<br/>每日五点添2次悬赏次数，最多存6次。<br/>周一五点，存下的次数作废，重新从2次算起。',
  },
]);
