import { rows } from '#tables/core/TableWriter';
import { MartialArtsZhaoShiQualityConfigLO } from '#tables/martialArts/MartialArtsZhaoShiQualityConfigLO';
import { MOVE_QUALITIES } from './moves';

export default rows(
  MartialArtsZhaoShiQualityConfigLO,
  MOVE_QUALITIES.map((id, index) => ({
    id,
    kIcon: `img_common_pzk0${id}`,
    handBookDiIcon: 'ui_card',
    kMbIcon: 'ui_mask',
    upgradIcon: `art_ring_${id}`,
    icon: `badge_${'良珍极神'[index]}`,
  })),
);
