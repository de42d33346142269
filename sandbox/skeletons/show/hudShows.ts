import { type Mote, many, type Show, spray } from './Mote';
import { glow, LIGHTS, petal, ring, spark, streak, tongue, twinkle } from './shapes';

const { gold, fire, steel, violet } = LIGHTS;

/** Light that shoots along the ribbon of a shout, from its outer end. */
export function shoutGleam(): Show {
  return {
    animation: [
      { drawing: glow(gold), at: 0.1, life: 0.45, x: [-140, 150], size: 1.1, wide: 2, opacity: 0.7, fade: [0.2, 0.5] },
      ...many(
        7,
        (share, vary): Mote => ({
          drawing: streak(gold),
          at: vary(0, 0.2),
          life: vary(0.3, 0.5),
          x: [-200, vary(80, 170)],
          y: (share - 0.43) * 72,
          size: vary(0.5, 0.9),
          tall: 0.35,
          fade: [0.1, 0.5],
        }),
      ),
    ],
  };
}

/** Round an immortal who shows herself; both begin at the screen's edge. */
export function immortalVeil(): Show {
  const life = 1.75;
  const middle = 92;
  return {
    down: [
      { drawing: glow(violet), life, x: middle, size: [1.6, 2.8], fade: [0.1, 0.2] },
      { drawing: ring(gold), life, x: middle, size: [0.5, 1.05], turn: [0, 120], fade: [0.1, 0.2] },
    ],
    up: many(
      12,
      (share, vary): Mote => ({
        drawing: share * 12 < 6 ? petal(violet) : twinkle(steel),
        at: vary(0, 0.7),
        life: 1,
        x: [vary(150, 180), vary(220, 320)],
        y: [vary(-80, 20), vary(-30, 80)],
        turn: [0, vary(90, 270)],
        size: vary(0.6, 1),
        fade: [0.2, 0.4],
        pace: 'even',
      }),
    ),
  };
}

/** Behind and over a card that is played. Its picture stays free. */
export function cardFlash(): Show {
  return {
    down: [
      { drawing: glow(gold), life: 0.62, size: [2.2, 3.2], tall: 1.3, fade: [0.1, 0.4] },
      ...spray({ drawing: spark(gold), life: 0.55 }, { count: 14, reach: 210 }),
    ],
    up: many(
      6,
      (share, vary): Mote => ({
        drawing: twinkle(gold),
        at: share * 0.25,
        life: 0.36,
        x: (Math.round(share * 6) % 2 ? 1 : -1) * vary(60, 80),
        y: [share * 180 - 100, share * 180 - 40],
        size: [1.1, 0.4],
      }),
    ),
  };
}

/** A full anger burns behind its button, which is 112 across. */
export function angerFlames(): Show {
  const round = 0.9;
  const flames = many(14, (share, vary): Mote => {
    const degrees = ((share * 14 * 0.618) % 1) * 200 - 100;
    const [across, up] = [-Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
    return {
      drawing: tongue(fire),
      at: share * round,
      life: 0.55,
      x: [across * 36, across * 48],
      y: [up * 30 - 8, up * 40 + 14],
      turn: degrees * 0.3,
      size: [vary(0.6, 0.8), 0.35],
      fade: [0.2, 0.4],
      pace: 'even',
    };
  });
  return {
    loop: {
      round,
      motes: [{ drawing: glow(fire), life: round, size: 1.7, fade: [0, 0] }, ...flames],
    },
  };
}
