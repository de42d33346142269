import { values } from '#tables/core/TableWriter';
import { VeinConfigValueLO } from '#tables/vein/VeinConfigValueLO';
import { VEIN_LEVEL } from './veins';

export default values(VeinConfigValueLO, {
  COMPOSITION_RATE: [0, 0.35, 0.6, 0.8, 1],
  ACUPOINTS_CONDITION_ID: `LEVEL_${VEIN_LEVEL + 5}`,
});
