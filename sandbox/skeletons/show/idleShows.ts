import { later, many, type Show } from './Mote';
import { flare, impact, ripple, rising } from './moments';
import { glow, LIGHTS, splash, streak, twinkle, VEIL } from './shapes';

const { gold } = LIGHTS;
const INK = { deep: '#17141a', main: '#17141a', core: '#17141a' };

/** Behind a hero who has risen a level: a pillar of light. */
export const levelPillar = (): Show => ({
  enter: [
    { drawing: glow(gold), life: 1.7, y: [90, 190], wide: [1.4, 2.4], tall: [2, 6.5], fade: [0.1, 0.5] },
    ...[0, 0.35, 0.7].flatMap((at) => later(at, [ripple(gold, 2.2)])),
  ],
});

/** In front: sparks rise, and burst where the new level appears. */
export const levelSparks = (): Show => ({
  animation: [
    ...rising({ drawing: streak(gold), life: 0.6, turn: 90, size: [0.7, 0.4] }, 10, 0.9),
    ...rising({ drawing: twinkle(gold), life: 0.8 }, 14, 1.1),
    ...later(1.15, impact(gold, 1.1, 300)),
  ],
});

/** A piece of gear is broken up. */
export const gearBurst = (): Show => ({ animation: [flare(gold, 2, 0), ...impact(gold, 0.8, 0)] });

/** Ink is thrown over the screen from the right. It hides everything from 0.4 to 0.85 seconds. */
export const inkSweep = (): Show => ({
  anim6: [
    { drawing: VEIL, at: 0.22, life: 0.85, size: 300, fade: [0.2, 0.25] },
    ...many(21, (share, vary) => {
      const [column, row] = [Math.floor(share * 3), Math.round(share * 21) % 7];
      const x = 280 - 280 * column + vary(-70, 70);
      return {
        drawing: splash(INK),
        at: 0.07 * column + vary(0, 0.1),
        life: vary(0.85, 1),
        x: [x + 120, x],
        y: (row - 3) * 250 + vary(-80, 80),
        size: [0.4, vary(4.5, 6.5)],
        turn: vary(0, 360),
        fade: [0.05, 0.25],
      };
    }),
  ],
});
