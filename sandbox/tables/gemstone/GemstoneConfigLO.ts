import { rows } from '#tables/core/TableWriter';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { GEMSTONES } from './gemstones';

export default rows(
  GemstoneConfigLO,
  GEMSTONES.map(({ type, name }, index) => ({
    id: index + 1,
    type,
    styleBaseId: (index % 2) + 1,
    costItems: '2_1103_1',
    gemName: name,
  })),
);
