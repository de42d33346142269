import { ui } from '#sandbox/functions/ui';

export default [
  ui('EQUIP_ENTER', '装备', { emblem: 'anvil' }),
  ui('EQUIP_REFINE', '装备|精炼', { box: 'EQUIP_ENTER' }),
  ui('EQUIP_FORGE', '装备|锻造'),
  ui('EQUIP_UP_QUALITY', '装备|升品'),
];
