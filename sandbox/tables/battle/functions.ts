import { ui } from '#sandbox/functions/ui';

export default [
  ui('BATTLE_DAMAGE_MARTIAL_ARTS', '战斗统计|功法', { emblem: 'secret-book', currencyTypes: [] }),
  ui('BATTLE_DAMAGE_PET', '战斗统计|侠客', { emblem: 'two-shadows', currencyTypes: [] }),
];
