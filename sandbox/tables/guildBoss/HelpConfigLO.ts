import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'CORPS_BOSS_HELP',
    desc: '帮派首领',
    content:
      '首领每日现身，全帮共同讨伐，众人造成的伤害一并累计。<br/>鼓舞可使全帮伤害提升，时效内人人受益。<br/>首领倒下后，帮众各得宝箱一只，下一位首领随即登场。',
  },
]);
