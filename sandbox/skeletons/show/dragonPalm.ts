import { dragon, GOLDEN } from './dragon';
import { later, many, type Show } from './Mote';
import { CHEST, gathering, quake, ripple, rising } from './moments';
import { glow, LIGHTS, streak, tongue } from './shapes';

const { gold, fire } = LIGHTS;
const GATHERED = 1.1;

/** A golden dragon leaps out of a palm and breaks what stands to the right, 1.8 seconds after the wind-up began. */
export const dragonPalm = (): Show => ({
  skill_xianglongshibazhang_up: [
    ...gathering(gold, GATHERED, 20),
    ...dragon(GOLDEN, { at: GATHERED, life: 0.8, x: [-120, 760], y: [220, 60], winding: [46, 1.5] }, 0.9),
    ...later(
      GATHERED,
      many(7, (share, vary) => ({
        drawing: streak(gold),
        at: share * 0.4,
        life: 0.4,
        x: [40, 460],
        y: vary(20, 180),
        wide: 1.8,
      })),
    ),
  ],
  skill_xianglongshibazhang_down: [
    { drawing: glow(gold), life: 1.9, y: CHEST, size: [1, 4], fade: [0.4, 0.2], opacity: 0.7 },
    ripple(gold, 2),
    ...rising({ drawing: tongue(fire), life: 0.4, size: [1, 0.3] }, 10, GATHERED),
    ...later(
      1.8,
      quake(gold).map((mote) => ({ ...mote, x: 280 })),
    ),
  ],
});
