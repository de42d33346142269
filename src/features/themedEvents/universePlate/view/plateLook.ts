import type { BannerLook } from '#model/cell/ActivityBanner';

/** What tells the event's tabs and windows from those of others. */
export const PLATE_LOOK: BannerLook = {
  color: 'purple',
  land: 'stars',
  emblem: 'trigram-compass',
  slogan: '斗转星移间，乾坤一掷定',
};
