import type { Drawing } from '../Drawing';
import { isOdd, type Mote, many, type Show, spray } from './Mote';
import { bolt, burst, CRACKS, DUST, glow, gust, type Light, ring, spark, streak, tongue } from './shapes';

/** Where blows land on a figure that stands on the origin. */
export const CHEST = 105;

/** Light that swells and is gone. */
export function flare(light: Light, size: number, y = CHEST, x = 0): Mote {
  return { drawing: glow(light), life: 0.36, x, y, size: [size * 0.5, size], fade: [0, 0.8] };
}

/** A star and sparks. */
export function impact(light: Light, size: number, y = CHEST): Mote[] {
  return [
    flare(light, size * 2, y),
    { drawing: burst(light), life: 0.2, y, size: [size * 0.5, size * 1.15], turn: [0, 14], fade: [0, 0.45] },
    ...spray({ drawing: spark(light), life: 0.34, y }, { count: Math.round(3 + size * 4), reach: 110 * size }),
  ];
}

/** A ring that runs out over the ground. */
export function ripple(light: Light, size: number, x = 0): Mote {
  return { drawing: ring(light), life: 0.55, x, size: [size * 0.2, size], tall: 0.28, fade: [0, 0.6] };
}

/** The ground breaks under a heavy blow. */
export function quake(light: Light): Mote[] {
  return [
    { drawing: CRACKS, life: 0.8, size: [1.2, 1.7], tall: 0.3, fade: [0, 0.4] },
    ripple(light, 2.6),
    ...many(6, (share, vary) => {
      const out = (share - 0.42) * 400;
      return {
        drawing: DUST,
        life: 0.7,
        x: [out * 0.2, out],
        y: [8, vary(16, 44)],
        size: [0.8, vary(1.4, 2.2)],
        fade: [0.05, 0.8],
      };
    }),
  ];
}

/** Strength is drawn into one place for as many seconds: the wind-up of a martial art. */
export function gathering(light: Light, seconds: number, x = 0, y = CHEST): Mote[] {
  return [
    { drawing: ring(light), life: seconds, size: [1.5, 0.7], tall: 0.28, fade: [0.3, 0.2], pace: 'even' },
    { drawing: glow(light), life: seconds, x, y, size: [0.4, 1.5], fade: [0.4, 0.1], opacity: 0.75, pace: 'plunging' },
    ...spray(
      { drawing: spark(light), life: seconds / 2, x, y, fade: [0.4, 0.1] },
      { count: 10, reach: 140, isDrawnIn: true },
    ),
  ];
}

/** Things that rise round a figure, one after the other through as many seconds. */
export function rising(mote: Mote, count: number, seconds: number): Mote[] {
  return many(count, (share, vary) => {
    const [x, y] = [(((share * count * 0.618) % 1) - 0.5) * 96, vary(0, 70)];
    return {
      size: [vary(0.8, 1.2), 0.5],
      fade: [0.25, 0.5],
      pace: 'even',
      ...mote,
      at: share * seconds,
      x,
      y: [y, y + 100],
    };
  });
}

/** Flames that stand on as wide a piece of ground; the highest has this size. */
export function blaze(light: Light, width: number, size: number): Mote[] {
  return many(9, (share, vary) => {
    const x = (((share * 9 * 0.618) % 1) - 0.5) * width;
    return {
      drawing: tongue(light),
      at: share * 0.25,
      life: 0.5,
      x,
      y: [-6, 20],
      turn: -x * 0.2,
      size: [0.6, size * vary(0.55, 1)],
    };
  });
}

/** Lightning that flickers once; it leans by as many degrees. */
export function lightning(light: Light, turn: number): Mote[] {
  return [
    { drawing: bolt(light), life: 0.12, turn, fade: [0, 0.2] },
    { drawing: bolt(light), at: 0.1, life: 0.28, turn, wide: -1, fade: [0, 0.7] },
  ];
}

/** A funnel of wind, and what it tears up. */
export function whirlwind(light: Light, debris: Drawing, seconds: number, height = 280): Mote[] {
  const bands = many(10, (share, vary) => ({
    drawing: gust(light),
    at: share * 0.15,
    life: seconds - share * 0.15,
    x: isOdd(share, 10) ? [-18, 18] : [18, -18],
    y: [share * height * 0.6, share * height + 20],
    size: [0.3 + share * 0.6, 0.5 + share * 0.95],
    wide: isOdd(share, 10) ? -1 : 1,
    turn: [vary(-12, 12), vary(-12, 12)],
    pace: 'even',
    opacity: 0.85,
    fade: [0.1, 0.3],
  }));
  const torn = many(12, (share, vary) => {
    const [side, y] = [isOdd(share, 12) ? 1 : -1, vary(0, height * 0.7)];
    const way = { x: [side * -(50 + y / 4), side * (80 + y / 4)], y: [y, y + 90], turn: [0, 400] } as const;
    return { drawing: debris, at: share * (seconds - 0.2), life: 0.3, ...way, pace: 'even', fade: [0.2, 0.3] };
  });
  return [
    { drawing: glow(light), life: seconds, y: height / 2, size: 2.6, tall: height / 200, opacity: 0.5 },
    ...bands,
    ...torn,
  ];
}

/** Something that stands on its origin falls from the sky, lands after as many seconds, and stays a while. */
export function plunge(drawing: Drawing, landsAt: number, stays: number): Mote[] {
  return [
    { drawing, life: landsAt, y: [420, 0], pace: 'even', fade: [0.3, 0] },
    { drawing, at: landsAt, life: stays, wide: [1.15, 1], fade: [0, 0.6] },
  ];
}

/** The air that a runner leaves behind. */
export function slipstream(light: Light): Mote[] {
  return many(5, (share, vary) => {
    return {
      drawing: streak(light),
      at: share * 0.6,
      life: 0.4,
      x: [-20, -200],
      y: vary(40, 220),
      tall: 0.4,
      opacity: 0.8,
    };
  });
}

/** Things that the runner's feet throw up. */
export function blownBack(drawing: Drawing, count: number): Mote[] {
  return many(count, (share, vary) => {
    return {
      drawing,
      at: share * 0.6,
      life: 0.5,
      x: [30, vary(-190, -60)],
      y: [0, vary(40, 170)],
      turn: [0, vary(100, 400)],
    };
  });
}

/** A bullet that is made of these pictures. */
export function inFlight(...parts: Omit<Mote, 'life'>[]): Show[string] {
  return { round: 0.2, motes: parts.map((part) => ({ ...part, life: 0.2, pace: 'even', fade: [0, 0] })) };
}
