import { rows } from '#tables/core/TableWriter';
import { GemstoneStyleTypeConfigLO } from '#tables/gemstone/GemstoneStyleTypeConfigLO';
import { STYLES } from './gemstones';

export default rows(
  GemstoneStyleTypeConfigLO,
  STYLES.map(({ id, name, desc, emblem, color, quality }) => ({
    id,
    name,
    desc,
    icon: `ui_emblem_${emblem}`,
    kIcon: `img_common_pzk0${quality}`,
    bgIcon: `ui_banner_${color}`,
    upBannerIcon: `ui_banner_${color}`,
    styleDiIcon: `img_common_ypzk0${quality + 1}`,
    downName: 'loop_down',
    upName: 'loop_up',
  })),
);
