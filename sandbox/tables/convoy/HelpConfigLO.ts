import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'GUARD_HELP',
    desc: '押镖',
    content:
      '赛季先报名，再逐日开镖路，最后休战结算。帮派获得资格后，成员方可上路。<br/>帮主等可发起押运，帮众可护送同行，并雇护卫、买保险。<br/>拦截他帮镖车，须先败护卫，再败护送帮众，方能攻击镖车。保底的血量谁也夺不走。<br/>镖车血量越多，到达后镖银越丰厚。',
  },
]);
