import { CavernRelicConfigLO } from '#tables/cavern/CavernRelicConfigLO';
import { rows } from '#tables/core/TableWriter';
import { RELICS } from './cavern';

export default rows(
  CavernRelicConfigLO,
  RELICS.map(({ icon, quality, name, descs }, index) => ({
    id: index + 1,
    icon: `ui_emblem_${icon}`,
    bgImg: `art_spot_${quality}`,
    name,
    descs,
  })),
);
