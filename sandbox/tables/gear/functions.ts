import { ui } from '#sandbox/functions/ui';
import { SOUL_LEVEL } from './souls';

export default [
  ui('EQUIP_ENTER', '装备', { emblem: 'anvil' }),
  ui('EQUIP_REFINE', '装备|精炼', { emblem: 'anvil', box: 'EQUIP_ENTER' }),
  ui('EQUIP_FORGE', '装备|锻造', { emblem: 'anvil-impact' }),
  ui('EQUIP_UP_QUALITY', '装备|升品', { emblem: 'upgrade' }),
  ui('EQUIPMENT', '器魂', { emblem: 'rune-sword', level: SOUL_LEVEL, box: 'CULTIVATE_ENTER', unlock: true }),
  ui('EQUIPMENT_DEPLOY', '器魂|装配', { emblem: 'rune-sword', level: SOUL_LEVEL, linkRedPointID: 'EQUIPMENT' }),
  ui('EQUIPMENT_WASH', '器魂|洗练', { emblem: 'water-splash', level: SOUL_LEVEL + 10 }),
  ui('EQUIPMENT_HANDBOOK', '万象谱', { level: SOUL_LEVEL }),
  ui('EQUIPMENT_COMPS_HANDBOOK', '万象谱|散件', { emblem: 'relic-blade', currencyTypes: [] }),
  ui('EQUIPMENT_SUIT_HANDBOOK', '万象谱|套装', { emblem: 'lamellar', currencyTypes: [] }),
];
