import { CLOSED, ui } from '../../functions/ui';

export default [
  ui('MAIN_ENTER', '闯荡', { emblem: 'crossed-swords' }),
  ui('FUNCTION_ON', '新功能'),
  // A box is open only while one of its children is: each hub holds the place itself first.
  ui('CULTIVATE_ENTER', '主角', { emblem: 'ninja-heroic-stance', storageBoxData: ['CULTIVATE_ROOM'] }),
  ui('CULTIVATE_ROOM', '静室'),
  ui('GAMEPLAY_LIST', '历练', { emblem: 'mountain-road', unlock: true, storageBoxData: ['GAMEPLAY_MAP'] }),
  ui('GAMEPLAY_MAP', '舆图'),
  ui('SLG', '江湖', { emblem: 'treasure-map', condition: CLOSED }),
  ui('FEATURES_PREVIEW', '功能预告', { emblem: 'spyglass', type: 'RIGHT_IN', sort: 90 }),
  ui('BACKPACK', '行囊', { emblem: 'swap-bag', type: 'More', sort: 10 }),
  ui('ITEM_BACKPACK', '物品', { emblem: 'swap-bag' }),
  ui('FRAGMENT_BACKPACK', '碎片', { emblem: 'jigsaw-piece' }),
  ui('MNEMONIC_BACKPACK', '秘籍', { emblem: 'secret-book' }),
  ui('EQUIP_BACKPACK', '装备'),
];
