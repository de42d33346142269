import * as art from '../cavern';

export default {
  cavern_bg: art.cavernBackdrop,
  cavern_floor: art.cavernFloor,
  cavern_cover_1: () => art.cavernCover(1),
  cavern_cover_2: () => art.cavernCover(2),
  cavern_cover_3: () => art.cavernCover(3),
  cavern_fog: art.cavernFog,
  cavern_lock: art.cavernLock,
  cavern_glow_gold: () => art.cavernGlow('#ffd98a'),
  cavern_glow_red: () => art.cavernGlow('#e2543a'),
  cavern_dust: art.cavernDust,
  cavern_den: art.cavernDen,
  ...art.cavernThings,
};
