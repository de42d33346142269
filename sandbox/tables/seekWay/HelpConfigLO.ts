import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'SEEK_WAY_HELP',
    desc: '问道',
    content:
      '每届问道依次为：预告、积分、战榜、巅峰、庆典。<br/>积分阶段向同组高手挑战，胜者得积分，败者失积分；积分高于奖励要求即可领取。<br/>战榜公布后，512位高手进入巅峰对决，逐轮淘汰，人人皆可竞猜。<br/>每轮可领100枚竞猜币，限当轮使用；猜中者按倍数得问道令，猜错也得两成。<br/>庆典之时可朝拜冠军，并按积分与名次领取奖励。',
  },
]);
