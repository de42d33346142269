import { rows } from '#tables/core/TableWriter';
import { TurntableBaseConfigLO } from '#tables/universePlate/TurntableBaseConfigLO';
import { PLATE, PLATE_MALL, tokens } from './activities';

export default rows(TurntableBaseConfigLO, [
  { id: PLATE, lotteryCost: tokens(1), poolId: 'universe', innerFloorTimes: 8, mallId: PLATE_MALL },
]);
