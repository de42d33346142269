import { rows } from '#tables/core/TableWriter';
import { SHBuffConfigLO } from '#tables/SHBuffConfigLO';

export default rows(SHBuffConfigLO, [
  { id: 'STUN', effectType: 'STUN', dispelType: 'HARMFUL', group: 'STUN', layer: 1, time: 1500 },
  { id: 'SILENCE', effectType: 'SILENCE', dispelType: 'HARMFUL', group: 'SILENCE', layer: 1, time: 3000 },
  {
    id: 'WARCRY',
    effectType: 'ADD_ATTRS',
    dispelType: 'USEFUL',
    group: 'WARCRY',
    layer: 1,
    content: 'ATTACK:0.2',
    time: 8000,
  },
  {
    id: 'LIGHT_FEET',
    effectType: 'ADD_ATTRS',
    dispelType: 'USEFUL',
    group: 'LIGHT_FEET',
    layer: 1,
    content: 'DODGE:0.3',
    time: 3000,
  },
]);
