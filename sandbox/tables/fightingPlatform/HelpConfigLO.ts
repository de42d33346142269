import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

const helps: [tab: string, desc: string, content: string][] = [
  [
    'MAIN',
    '剑荡八荒',
    '每周六0点，论剑台荣耀榜前64名入围。<br/>周六晚八人一组，逐轮淘汰，各组头名会师总决赛。<br/>每日可膜拜上届三甲之一。赛季结算时，奖励按名次以邮件发放。',
  ],
  [
    'GUESS',
    '竞猜',
    '小组赛前猜谁晋级八强，总决赛前猜谁夺冠。<br/>每次竞猜可领一份竞猜币，只能支持一人。<br/>猜中返还3倍，猜错返还一半。结算时余下的竞猜币兑成八荒令。',
  ],
  ['RACE', '我的比赛', '每轮开始后4分钟内可调整阵容，随后锁定。<br/>对战开始后即可观战，结果稍后公布。'],
  ['RACE_PROGRESS', '赛程', '每组八人，三轮决出头名。点击战报可回看每一场。'],
];

export default rows(
  HelpConfigLO,
  helps.map(([tab, desc, content]) => ({ id: `FIGHTING_PLATFORM_${tab}_HELP`, desc, content })),
);
