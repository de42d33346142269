import { SHBuffConfigLO } from '#tables/battle/SHBuffConfigLO';
import { rows } from '#tables/core/TableWriter';
import { BLESSINGS } from './dreams';

export default rows(
  SHBuffConfigLO,
  BLESSINGS.map(({ effect, content, look }) => ({
    id: effect,
    effectType: 'ADD_ATTRS',
    content,
    time: 600_000,
    layer: 3,
    effectId: look,
    group: effect,
  })),
);
