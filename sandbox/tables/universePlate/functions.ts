import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';
import { STARDUST, TOKEN } from './activities';

const level = levelOf('UNIVERSE_PLATE');
const TAB = { level, box: 'UNIVERSE_PLATE', currencyTypes: ['0_1_true', `2_${TOKEN}_true`] };

export default [
  ui('UNIVERSE_PLATE', '乾坤宝盘', { emblem: 'trigram-compass', type: 'LEFT_IN', sort: 204 }),
  ui('UNIVERSE_PLATE_MAIN', '乾坤宝盘|宝盘', { ...TAB, emblem: 'trigram-compass', sort: 10 }),
  ui('UNIVERSE_PLATE_ACH', '天下同庆|同庆', { ...TAB, emblem: 'hair-crown', sort: 20 }),
  ui('UNIVERSE_PLATE_IN_PURCHASE', '乾坤锦囊|礼包', { ...TAB, emblem: 'present', sort: 40 }),
  ui('UNIVERSE_PLATE_MALL', '星辰阁|星阁', {
    ...TAB,
    emblem: 'stars-stack',
    currencyTypes: ['0_1_true', `2_${STARDUST}`],
    sort: 50,
  }),
  ui('UNIVERSE_PLATE_ACCUMULATE', '乾坤累充|累充', { ...TAB, emblem: 'chest', sort: 60 }),
  ui('UNIVERSE_PLATE_TASK', '乾坤历练', { level, currencyTypes: [] }),
];
