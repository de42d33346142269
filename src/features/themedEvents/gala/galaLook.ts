import type { BannerLook } from '#model/cell/ActivityBanner';

/** What tells the banquet's tabs and windows from those of other events. */
export const GALA_LOOK: BannerLook = {
  color: 'green',
  land: 'banquet',
  emblem: 'wine-jar',
  slogan: '满城灯火夜，同斟一缸春',
};
