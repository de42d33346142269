import type { AnimationJson, NumberKeyJson, SlotKeysJson } from '#engine/spine/SkeletonJson';
import { simplifyKeys } from './simplifyKeys';

/** How a bone differs from the drawing. */
export interface BoneMove {
  turn?: number;
  x?: number;
  y?: number;
  /** Times its drawn size. */
  size?: number;
}

export interface BoneMotion {
  /** Seconds. */
  duration: number;
  /** Where the bones are at a share of the time, 0 to 1. Every bone must be named each time. */
  move(share: number): Record<string, BoneMove>;
  slots?: Record<string, SlotKeysJson>;
}

const FRAME_RATE = 30;
const TIMELINES = { turn: 'rotate', x: 'translatex', y: 'translatey', size: 'scale' } as const;
/** Differences that nobody sees, in degrees, units and times the size. */
const TOLERANCES = { turn: 0.5, x: 0.3, y: 0.3, size: 0.012 } as const;

/** Writes a motion given as a formula as keyframes. */
export function animateBones({ duration, move, slots }: BoneMotion): AnimationJson {
  const frames = Math.max(1, Math.round(duration * FRAME_RATE));
  const rate = frames / duration;
  const moments = Array.from({ length: frames + 1 }, (_, i) => move(i / frames));
  const bones: Record<string, Record<string, NumberKeyJson[]>> = {};
  for (const bone of Object.keys(moments[0] as object)) {
    const timelines: Record<string, NumberKeyJson[]> = {};
    for (const name of Object.keys(moments[0]?.[bone] as object) as (keyof BoneMove)[]) {
      const values = moments.map((moment) => moment[bone]?.[name] ?? 0);
      const asDrawn = name === 'size' ? 1 : 0;
      if (values.every((value) => value === asDrawn)) continue;
      const keys = simplifyKeys(values, rate, TOLERANCES[name]);
      timelines[TIMELINES[name]] =
        name === 'size' ? keys.map(({ time, value }) => ({ time, x: value, y: value })) : keys;
    }
    if (Object.keys(timelines).length > 0) bones[bone] = timelines;
  }
  return { bones, slots };
}

/** A soft wave through a round: 0 at its beginning, from -1 to 1. */
export function wave(share: number, shift = 0, times = 1): number {
  return Math.sin((share * times + shift) * 2 * Math.PI);
}

/** The number that a list of [share, value] has at a share; between two entries it changes softly. */
export function along(share: number, ...stops: readonly (readonly [at: number, value: number])[]): number {
  const next = stops.findIndex(([at]) => at >= share);
  if (next <= 0) return (stops[next === 0 ? 0 : stops.length - 1] as readonly [number, number])[1];
  const [from, to] = [stops[next - 1], stops[next]] as [readonly [number, number], readonly [number, number]];
  const part = (share - from[0]) / (to[0] - from[0]);
  return from[1] + (to[1] - from[1]) * part * part * (3 - 2 * part);
}
