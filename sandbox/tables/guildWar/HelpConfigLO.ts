import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'CORPS_MATCH_HELP',
    desc: '帮派挑战赛',
    content:
      '每轮分三步：成员布防、盟主布防、全员进攻。<br/>击败守将可得星，全部击败则据点告破，并解锁其后的据点。<br/>得胜不耗进攻次数。一轮结束时，星多者胜。',
  },
]);
