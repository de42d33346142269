import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';

const tab = { box: 'SOCIALITY', level: levelOf('SOCIALITY'), currencyTypes: [] };

export default [
  ui('SOCIALITY', '好友', { emblem: 'three-friends', type: 'More', sort: 30 }),
  ui('FRIEND', '好友', { ...tab, emblem: 'three-friends', sort: 10, linkRedPointID: 'FRIEND_LIST' }),
  ui('FRIEND_APPLY_LIST', '好友申请|申请', { ...tab, emblem: 'joined-fists', sort: 20 }),
  ui('FRIEND_BLACK_LIST', '黑名单', { ...tab, emblem: 'silenced', sort: 30 }),
];
