import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'ONE_TIME_ONLY_HELP',
    desc: '累充奖励',
    content: '活动期间在充值界面购得的南海明珠会累计起来，达到档位即可领取奖励。花掉明珠不会减少累计。',
  },
]);
