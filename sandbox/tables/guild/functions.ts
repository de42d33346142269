import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';

const level = levelOf('CORPS');

export default [
  ui('CORPS', '帮派', { emblem: 'tattered-banner', level, unlock: true, linkRedPointID: 'CORPS_ALL' }),
  ui('CORPS_HALL', '聚义堂', { emblem: 'house', level, box: 'CORPS', linkRedPointID: 'CORPS_HALL_RED' }),
  ui('CORPS_TREASURE', '珍宝阁', { emblem: 'open-treasure-chest', level, box: 'CORPS', currencyTypes: ['0_1_true'] }),
  ui('CORPS_EXPEDITION', '帮派活动', { emblem: 'rally-the-troops', level, box: 'CORPS' }),
  ui('CORPS_DONATE', '捐献', { emblem: 'coins-pile', level }),
];
