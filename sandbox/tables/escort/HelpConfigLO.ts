import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'ESCORT_HELP',
    desc: '走镖',
    content:
      '每日可护送镖车数次。品质越高，镖银越丰厚，路途也越远。<br/>镖车在路上时，他人可来拦截，得手便夺走部分镖银。被劫之后，可趁对方镖车在途时复仇。<br/>双倍时间内出发，镖银翻倍。',
  },
]);
