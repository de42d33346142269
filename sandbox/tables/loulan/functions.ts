import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';
import { BELL } from './activities';

const HUNT = ['0_1_true', `2_${BELL}_true`];
const level = levelOf('LOULAN_BOX');
const LOULAN = { level, box: 'LOULAN_BOX' };
const EVIL = { level: 87, box: 'LOULAN_BOX_2' };

export default [
  ui('LOULAN_BOX', '楼兰寻宝', { emblem: 'camel', type: 'LEFT_IN', sort: 103 }),
  ui('LOULAN_LOTTERY_GRAND', '楼兰寻宝|寻宝', { ...LOULAN, emblem: 'camel', currencyTypes: HUNT, sort: 10 }),
  ui('LOULAN_HERO_TRIALS', '大漠群雄|群雄', { ...LOULAN, emblem: 'crossed-sabres', sort: 20 }),
  ui('LOULAN_SIGN', '驼铃七日|签到', { ...LOULAN, emblem: 'oasis', sort: 30 }),
  ui('LOULAN_LIMIT_EXCHANGE', '丝路奇珍|奇珍', { ...LOULAN, emblem: 'amphora', currencyTypes: HUNT, sort: 40 }),
  ui('LOULAN_ACCUMULATE_CHARGE', '楼兰累充|累充', { ...LOULAN, emblem: 'chest', sort: 50 }),
  ui('LOULAN_BOOST_1', '寻宝助力', { emblem: 'present', level }),

  ui('LOULAN_BOX_2', '正邪秘宝', { emblem: 'yin-yang', type: 'LEFT_IN', sort: 104 }),
  ui('LOULAN_LOTTERY_GRAND_2', '正邪秘宝|秘宝', { ...EVIL, emblem: 'yin-yang', currencyTypes: HUNT, sort: 10 }),
  ui('LOULAN_LIMIT_EXCHANGE_2', '月夜集市|集市', { ...EVIL, emblem: 'moon', currencyTypes: HUNT, sort: 20 }),
];
