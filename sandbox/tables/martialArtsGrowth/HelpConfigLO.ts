import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'MARTIAL_ARTS_CULTIVATE_SAME_UPSTAR_HELP',
    desc: '同名升星',
    content:
      '五星以上的功法可一次连升数星，同名同星的功法还可一并提升。<br/>缺少的高星材料会用五星功法自动合成。<br/>上阵、升过级或培养过的功法不会被自动消耗。',
  },
]);
