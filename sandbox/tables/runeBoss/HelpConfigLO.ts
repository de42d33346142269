import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'RUNE_BOSS_HELP',
    desc: '符阵首领',
    content:
      '每日可选一位现身的符将挑战，选定后当日不可更换。<br/>限时之内伤害越高，当日排名越前；累计伤害另有奖励。<br/>挑战过一次后，即可用扫荡代替。',
  },
]);
