import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'CORPS_TRIAL_HELP',
    desc: '帮派试炼',
    content:
      '全帮合力挑战同一位首领，众人造成的伤害一并累计。<br/>首领倒下后，帮派进入下一重；越早击杀，全帮所得越丰厚。<br/>救援帮中兄弟，可使其多挑战一次。',
  },
]);
