import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

const COMPOSING =
  '一级由璞玉刻成；三份同类同级可合成高一级，失败时会留下一份。<br/>双属性由两种不同属性的各一份合成，两者等级之和即为所得等级，失败则两份皆失。';

export default rows(HelpConfigLO, [
  {
    id: 'MARTIAL_ARTS_GEMSTONE_HELP',
    desc: '注解',
    content:
      '为功法选定流派后，可镶嵌该流派的注解。<br/>镶满三份且总等级足够，即可激活流派、冥想升级。<br/>卸下或换上低级注解会暂时降低感悟效果等级。<br/>更换流派会卸下所有注解，并返还冥想的消耗。<br/>注解还会为功法带来烈火、玄气或寒冰之力，战斗中追加对应的伤害。',
  },
  { id: 'GEMSTONE_HELP', desc: '宝石', content: `此处的宝石即功法的注解，两处通用。<br/>${COMPOSING}` },
]);
