import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'TREASURE_BOX_HELP',
    desc: '宝匣',
    content:
      '宝匣可从百凶谷、任务与各处奖赏中得来，一次可开启多个。<br/>每开一个宝匣都积攒积分，积分足够时，可在右上角换取下一个宝匣。<br/>门派中的藏宝阁能增加匣中所得。',
  },
]);
