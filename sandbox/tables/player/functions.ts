import { ui } from '../../functions/ui';

const tab = { box: 'ROLE_ENTER', currencyTypes: [] };

export default [
  ui('ROLE_ENTER', '角色', { emblem: 'ninja-heroic-stance' }),
  ui('ROLE_INFO', '我的名帖|名帖', { ...tab, emblem: 'scroll-brush', sort: 10 }),
  ui('ROLE_FIGURE', '形象', { ...tab, emblem: 'robe', sort: 20 }),
  ui('ROLE_AVATAR', '头像', { ...tab, emblem: 'portrait', sort: 30 }),
  ui('ROLE_TITLE', '称号', { ...tab, emblem: 'official-hat', sort: 40 }),
  ui('ROLE_SETTING', '设置', { emblem: 'cog', type: 'More', sort: 90 }),
];
