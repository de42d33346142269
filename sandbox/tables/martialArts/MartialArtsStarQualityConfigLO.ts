import { rows } from '#tables/core/TableWriter';
import { MartialArtsStarQualityConfigLO } from '#tables/martialArts/MartialArtsStarQualityConfigLO';

const QUALITY_BY_STAR = [1, 1, 2, 3, 4, 5, 5, 5, 5, 6];

export default rows(
  MartialArtsStarQualityConfigLO,
  QUALITY_BY_STAR.map((quality, index) => ({
    id: index + 1,
    quality,
    name: `${'一二三四五六七八九十'[index]}星`,
    icon: 'skill_secret-book',
    icon_top: `art_frame_${quality}`,
    icon_bottom: `art_ground_${quality}`,
    icon_item: `img_common_pzk0${quality}`,
    circleIcon: `img_common_ypzk0${quality + 1}`,
    icon_min_dk: `card_pz_${quality}`,
  })),
);
