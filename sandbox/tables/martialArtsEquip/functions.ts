import { ui } from '../../functions/ui';
import { OPEN_LEVEL as level } from './equips';

const box = 'MARTIAL_ARTS_EQUIP_ENTER';

export default [
  ui('MARTIAL_ARTS_EQUIP', '功法|招式', { emblem: 'high-kick', level }),
  ui(box, '招式', { level }),
  ui('MARTIAL_ARTS_EQUIP_REFINE', '招式|强化', { emblem: 'anvil-impact', level, box, sort: 10 }),
  ui('MARTIAL_ARTS_EQUIP_UPSTAGE', '招式|升阶', { emblem: 'upgrade', level, box, sort: 20 }),
  ui('MARTIAL_ARTS_EQUIP_UPQAULITY', '招式|升品', { emblem: 'dragon-orb', level, box, sort: 30 }),
];
