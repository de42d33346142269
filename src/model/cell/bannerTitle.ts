import { Look } from '#ui/layout/look';
import { title } from '#ui/layout/pieces';
import type { TextOptions } from '#ui/layout/pieces/texts';

export const BANNER_GOLD = '#fbe9b7';

/** The name of an activity, a shop or a card, in the upper left of its picture. */
export const bannerTitle = (options: TextOptions = {}) =>
  title('', {
    wleft: 32,
    wtop: 16,
    w: 400,
    h: 72,
    size: 56,
    align: 'left',
    color: BANNER_GOLD,
    stroke: Look.ink,
    ...options,
  });
