import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'CAVERN_HELP',
    desc: '洞窟寻宝',
    content: [
      '点按石板，侠客便走到近旁将它揭开，每揭一格消耗1点体力。',
      '宝箱、供台与猛兽都会挡路，处置之后方能通过；击败猛兽，四周的锁链随之落下。',
      '香炉可吸走附近的迷雾。供台上的遗宝只在洞中的战斗里有用，且只能带一件。',
      '传送门通往下一层，去了便无法回头。',
    ].join('<br/>'),
  },
]);
