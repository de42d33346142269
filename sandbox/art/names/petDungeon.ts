import { cavernGlow, cavernThings } from '../cavern';
import { resized } from '../Picture';
import * as art from '../petDungeon';

export default {
  img_cwfb_gxhd_bx: () => art.dungeonChest(false),
  img_cwfb_gxhd_bx02: () => art.dungeonChest(true),
  img_cwfb_gkjdttb02: () => art.dayStone(false),
  img_cwfb_gkjdttb03: () => art.dayStone(true),
  petdungeon_today: art.dayRing,
  petdungeon_glow_jade: () => cavernGlow('#5fe0a0'),
  petdungeon_glow_blue: () => cavernGlow('#7fb4ff'),
  petdungeon_spring: () => resized(cavernThings.cavern_spring(), 1.2),
  petdungeon_tablet: art.tablet,
};
