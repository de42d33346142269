import { type Mote, many, spray } from './Mote';
import { burst, CRACKS, DUST, glow, type Light, ring, spark } from './shapes';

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
