import type { BannerLook } from '#model/cell/ActivityBanner';

/** What tells the event's tabs and windows from those of others. */
export const DICE_LOOK: BannerLook = { color: 'red', emblem: 'rolling-dices', slogan: '掷骰行千里，步步有奇遇' };
