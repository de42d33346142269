import { RIVER } from '../../maps/homestead/river';
import { Drawing } from '../Drawing';
import { later, type Mote, many, type Show, spray } from './Mote';
import { flare } from './moments';
import { glow, LIGHTS, tongue, twinkle } from './shapes';

const DUST = '#e8dcc0';

const puff = new Drawing().glow(0, 0, 30, DUST, 0.9).glow(12, -8, 20, DUST, 0.8);
const chip = new Drawing().form('-7 -2!, 6 -4!, 7 3!, -6 4!', '#c08a55', 1);
const hammer = new Drawing()
  .form('-4 0!, -4 -70!, 4 -70!, 4 0!', '#8a5d3b', 1.6)
  .form('-24 -92!, 22 -92!, 24 -66!, -24 -66!', '#7a828a', 1.8);

/** One blow of a hammer, with dust and chips where it falls. */
const blow = (x: number, y: number, side: number): Mote[] => [
  {
    drawing: hammer,
    life: 0.28,
    x: x + side * 54,
    y: y - 30,
    turn: [-side * 46, side * 34],
    wide: side,
    pace: 'plunging',
    fade: [0.1, 0],
  },
  {
    drawing: hammer,
    at: 0.28,
    life: 0.26,
    x: x + side * 54,
    y: y - 30,
    turn: [side * 34, -side * 20],
    wide: side,
    fade: [0, 0.4],
  },
  ...later(0.28, [
    { drawing: puff, life: 0.7, x, y: [y, y + 30], size: [0.5, 1.5], fade: [0.05, 0.7] },
    ...spray({ drawing: chip, life: 0.5, x, y, fall: 60 }, { count: 5, reach: 70, towards: [30, 150] }),
  ]),
];

/** Carpenters are at work, one on either side. */
export const building = (): Show => ({
  loop: { round: 1.6, motes: [...blow(-66, 40, -1), ...later(0.8, blow(70, 76, 1))] },
});

const PAPER = ['#d6492f', '#f2c14a', '#f3ead8', '#5fa08a'].map((color) =>
  new Drawing().blot('-6 -3!, 6 -4!, 7 3!, -5 4!', color),
);

/** The dust clears, light breaks out, and paper rains down. */
export const built = (): Show => ({
  animation: [
    ...many(9, (share, vary) => ({
      drawing: puff,
      life: vary(0.6, 0.9),
      x: [(share - 0.5) * 120, (share - 0.5) * 340],
      y: [vary(0, 30), vary(20, 90)],
      size: [1.2, 2.6],
      fade: [0.05, 0.7],
    })),
    flare(LIGHTS.gold, 1.8, 90),
    ...many(36, (share, vary) => ({
      drawing: PAPER[Math.floor(share * 36) % 4] as Drawing,
      at: vary(0, 0.25),
      life: vary(1.3, 1.9),
      x: [0, vary(-190, 190)],
      y: [90, vary(150, 320)],
      fall: vary(260, 380),
      turn: [vary(0, 360), vary(-700, 700)],
      tall: [1, vary(-1, 1)],
      fade: [0.02, 0.2],
    })),
    ...many(8, (share, vary) => ({
      drawing: twinkle(LIGHTS.gold),
      at: 0.2 + share * 0.7,
      life: 0.6,
      x: vary(-120, 120),
      y: vary(10, 220),
      size: [0.3, 1],
    })),
  ],
});

const smoke = new Drawing().glow(0, 0, 26, '#f4efe4', 0.75);

/** Out of a chimney at the origin. */
export const chimneySmoke = (): Show => ({
  loop: {
    round: 4,
    motes: many(6, (share, vary) => ({
      drawing: smoke,
      at: share * 4,
      life: 4,
      x: [0, vary(26, 60)],
      y: [0, vary(120, 160)],
      size: [0.35, 1.5],
      pace: 'even',
      fade: [0.1, 0.6],
    })),
  },
});

/** Light on the river; the origin is the middle of the map. */
export const riverLights = (): Show => ({
  loop: {
    round: 5,
    motes: many(28, (share, vary) => {
      const at = 1 + share * (RIVER.length - 3);
      const [from, to] = [RIVER[Math.floor(at)], RIVER[Math.floor(at) + 1]] as [
        readonly [number, number],
        readonly [number, number],
      ];
      const [x, y] = [from[0] + (to[0] - from[0]) * (at % 1), from[1] + (to[1] - from[1]) * (at % 1)];
      return {
        drawing: glint,
        at: vary(0, 5),
        life: vary(1, 2),
        x: [x + vary(-44, 20), x + vary(-10, 50)],
        y: [y + vary(-30, 30), y - 14],
        size: [0.6, 1.2],
        pace: 'even',
        fade: [0.4, 0.4],
      };
    }),
  },
});

const glint = new Drawing().blot('-26 0!, 0 -3, 26 0!, 0 3', '#ffffff', 0.9);

/** Fireflies and pollen over the fields. */
export const gardenAir = (): Show => ({
  loop: {
    round: 6,
    motes: many(16, (share, vary) => ({
      drawing: glow(LIGHTS.sand),
      at: share * 6,
      life: 4,
      x: [vary(-420, 420), vary(-420, 420)],
      y: [vary(-300, 300), vary(-300, 360)],
      size: vary(0.08, 0.16),
      pace: 'even',
      fade: [0.4, 0.4],
    })),
  },
});

/** Flames under the furnace; the origin is the middle of the hearth. */
export const hearth = (): Show => ({
  loop: {
    round: 1.2,
    motes: [
      { drawing: glow(LIGHTS.fire), life: 1.2, size: [3.4, 3.8], opacity: 0.5, fade: [0, 0] },
      ...many(30, (share, vary) => ({
        drawing: tongue(LIGHTS.fire),
        // Flames beside each other don't flare up together.
        at: (share * 7.3) % 1.2,
        life: vary(0.7, 1),
        x: (share - 0.5) * 180,
        y: [-12, vary(4, 24)],
        size: [vary(0.8, 1.2), 0.5],
        pace: 'even',
        fade: [0.15, 0.4],
      })),
      ...many(8, (_share, vary) => ({
        drawing: twinkle(LIGHTS.gold),
        at: vary(0, 1.2),
        life: vary(0.8, 1.1),
        x: [vary(-90, 90), vary(-120, 120)],
        y: [10, vary(120, 220)],
        size: [0.3, 0.1],
        pace: 'even',
      })),
    ],
  },
});

/** Elixirs shine out of the open furnace. */
export const elixirLight = (): Show => ({
  loop: {
    round: 3,
    motes: [
      { drawing: glow(LIGHTS.gold), life: 3, size: 3.6, opacity: 0.75, fade: [0.5, 0.5] },
      ...many(12, (_share, vary) => ({
        drawing: twinkle(LIGHTS.gold),
        at: vary(0, 3),
        life: vary(1.4, 2.2),
        x: [vary(-60, 60), vary(-120, 120)],
        y: [0, vary(120, 240)],
        size: [0.7, 0.2],
        pace: 'even',
        fade: [0.2, 0.5],
      })),
    ],
  },
});

const ring = new Drawing().glow(0, 0, 62, '#ffd46a', 0.9);
const gleam = new Drawing().glow(0, 0, 26, '#fff6d0', 0.9);

/** All furniture is there: light runs along the bar, and the way to the next level glows. */
export const raisable = (): Show => ({
  jindutiao: {
    round: 2.4,
    motes: [{ drawing: gleam, life: 1.6, x: [-210, 210], tall: 0.5, wide: 1.8, pace: 'even', fade: [0.2, 0.2] }],
  },
  anniu: {
    round: 1.6,
    motes: [
      { drawing: ring, life: 1.6, size: [0.8, 1.15], pace: 'even', fade: [0.4, 0.6] },
      ...many(6, (share, vary) => ({
        drawing: twinkle(LIGHTS.gold),
        at: share * 1.6,
        life: 0.8,
        x: vary(-44, 44),
        y: [vary(-36, 0), vary(20, 56)],
        size: [0.35, 0.15],
        fade: [0.3, 0.5] as const,
      })),
    ],
  },
});
