import { ui } from '../../functions/ui';
import { OPEN_LEVEL as level } from './gemstones';

const BARE = { currencyTypes: [] };

export default [
  ui('MARTIAL_ARTS_GEMSTONE', '功法|注解', { emblem: 'gems', level }),
  ui('MARTIAL_ARTS_STYLE_UPGRAD', '流派冥想', BARE),
  ui('GEMSTONE', '宝石', { emblem: 'cut-diamond', level, box: 'CULTIVATE_ENTER' }),
  ui('GEMSTONE_DEPLOY', '宝石|镶嵌', { emblem: 'cut-diamond', level }),
  ui('GEMSTONE_COMPOSITE', '宝石|合成', { emblem: 'anvil-impact', level }),
  ui('GEMSTONE_DEPLOY_EQUIP', '装备', { ...BARE, emblem: 'tasselled-sword' }),
  ui('GEMSTONE_DEPLOY_JEWELY', '饰品', { ...BARE, emblem: 'jade-pendant' }),
];
