import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'DARK_SINGLE_HELP',
    desc: '浮光掠影',
    content:
      '击败怪物可积攒梦魇之息，聚满后首领现身，限时击败首领即可通关。<br/>每过一处梦境可在两扇门中择一：灵台赐予增益，幽窟限时夺宝。<br/>倍数越高，掉落越多，可放入的灵符也越多。<br/>通关时才消耗入梦符与灵符，并带走战利品。',
  },
]);
