import { rows } from '#tables/core/TableWriter';
import { GemstoneInlayConfigLO } from '#tables/gemstone/GemstoneInlayConfigLO';
import { OPEN_LEVEL } from './gemstones';

export default rows(GemstoneInlayConfigLO, [
  { id: 1, slot: 1, equipType: 1 },
  { id: 2, slot: 2, equipType: 1 },
  { id: 3, slot: 3, equipType: 1, condition: `LEVEL_${OPEN_LEVEL + 5}` },
]);
