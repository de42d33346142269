import type { BannerLook } from '#model/cell/ActivityBanner';

export const LOULAN: BannerLook = {
  color: 'orange',
  land: 'dunes',
  emblem: 'camel',
  slogan: '黄沙埋古城，驼铃引宝来',
};
/** The edition about the martial arts of good and evil. */
export const GOOD_AND_EVIL: BannerLook = {
  color: 'purple',
  land: 'dunes',
  emblem: 'yin-yang',
  slogan: '正邪一念间，古城夜藏珍',
};

/** The look of an edition's tab. */
export const lookOf = (uiId: string): BannerLook => (uiId.endsWith('_2') ? GOOD_AND_EVIL : LOULAN);
