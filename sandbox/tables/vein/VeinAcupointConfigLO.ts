import { rows } from '#tables/core/TableWriter';
import { VeinAcupointConfigLO } from '#tables/vein/VeinAcupointConfigLO';
import { ACUPOINTS } from './veins';

export default rows(
  VeinAcupointConfigLO,
  ACUPOINTS.map(({ id, name, type, isFirst }) => ({
    id,
    name,
    warmFixeValue: type,
    lastVeinPointId: isFirst ? -1 : id - 1,
  })),
);
