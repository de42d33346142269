import { cavernGlow, cavernThings } from '../cavern';
import { medallion } from '../mainScreen';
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
  petdungeon_sign_box: () => medallion('chest', '#a9741c'),
  petdungeon_sign_reward: () => medallion('present', '#a9741c'),
  petdungeon_sign_treatment: () => medallion('healing', '#2f7f5c'),
  petdungeon_sign_buff: () => medallion('scroll-unfurled', '#35609c'),
  petdungeon_sign_monster: () => medallion('crossed-swords', '#a8332a'),
  petdungeon_sign_monster_buff: () => medallion('locked-chest', '#a8332a'),
  petdungeon_sign_boss: () => medallion('horned-skull', '#4a1512'),
};
