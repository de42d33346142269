import { Int, Lang, Text, table } from '../core/table';

/** The quality that a martial art has at each star; the id is the star. */
export const MartialArtsStarQualityConfigLO = table('MartialArtsStarQualityConfigLO', {
  id: Int,
  quality: Int,
  name: Lang,
  /** The picture that stands for any card of this star. */
  icon: Text,
  /** The frame over a card's art, and the ground under it. */
  icon_top: Text,
  icon_bottom: Text,
  /** The grounds of a square cell, a round slot and a small card. */
  icon_item: Text,
  circleIcon: Text,
  icon_min_dk: Text,
});
