import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'BODBIDHARMA_TRAIL_HELP',
    desc: '铜人阵',
    content:
      '击退阵中铜人，再与守阵之僧单打独斗，得胜便继续闯下一波，直到落败为止。<br/>落败或过了零点，下次从最佳波次退回几波，重新闯起。<br/>每波首次通关另有奖励，在闯阵功绩中领取。<br/>借武阵上有了主攻功法，便只用借来的功法闯阵，自己的功法不再出手。<br/>借来的功法每日可换三批，首批免费。',
  },
]);
